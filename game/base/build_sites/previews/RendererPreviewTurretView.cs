/*
 * Swaps materials and shadows on the preview's renderers according to the mode. The preview's own
 * materials are remembered at initialization, replaced by a ghost material for building or
 * upgrading, and put back at the claim.
 */
namespace Game.Entity;

/// <summary>Dresses the preview as a ghost without shadows, and gives it its own materials back at the claim.</summary>
public sealed class RendererPreviewTurretView : PreviewObjectView
{
    [Authored] private readonly Material _buildingMaterial = null!;
    [Authored] private readonly Material _upgradeMaterial = null!;
    [Authored] private readonly List<ModelRenderer> renderers = [];

    /// <summary>
    /// Entry i belongs to renderer i, so the list of renderers must keep its order and length after
    /// initialization.
    /// </summary>
    private List<List<Material>> _defaultMaterials = [];

    /// <summary>
    /// This has to run before the first mode is set, or the ghost material would be remembered as
    /// the preview's own.
    /// </summary>
    public override void OnInitializing() => _defaultMaterials = renderers.ConvertAll(renderer => renderer.Materials);

    public override void OnSubscribeEvents()
    {
        Model.OnBuildingModeSet += OnBuildingModeSet;
        Model.OnUpgradeModeSet += OnUpgradeModeSet;
        Model.OnClaim += OnClaim;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnBuildingModeSet -= OnBuildingModeSet;
        Model.OnUpgradeModeSet -= OnUpgradeModeSet;
        Model.OnClaim -= OnClaim;
    }

    private static void Dress(ModelRenderer renderer, List<Material> materials, bool isSolid) =>
        (renderer.Materials, renderer.CastsShadow, renderer.ReceivesShadow) = (materials, isSolid, isSolid);

    private void OnBuildingModeSet() => renderers.ForEach(renderer => Dress(renderer, [_buildingMaterial], isSolid: false));

    private void OnUpgradeModeSet() => renderers.ForEach(renderer => Dress(renderer, [_upgradeMaterial], isSolid: false));

    private void OnClaim()
    {
        // Zip pairs by position and stops at the end of the shorter list.
        foreach (var (renderer, materials) in renderers.Zip(_defaultMaterials))
            Dress(renderer, materials, isSolid: true);
    }
}
