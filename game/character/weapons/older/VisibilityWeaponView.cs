/*
 * Switches the weapon's renderer on and off and swaps its model as the weapon model's events ask.
 */
namespace Game.Entity.Weapon;

public sealed class VisibilityWeaponView : WeaponView
{
    [Authored, FillsItself] private readonly ModelRenderer _mesh = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnShow += OnShow;
        Model.OnHide += OnHide;
        Model.OnUpdateMesh += OnUpdateMesh;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnShow -= OnShow;
        Model.OnHide -= OnHide;
        Model.OnUpdateMesh -= OnUpdateMesh;
    }

    private void OnShow() => _mesh.Enabled = true;

    private void OnHide() => _mesh.Enabled = false;

    /// <summary>
    /// Leaves Enabled alone, so an upgrade of a hidden weapon doesn't reveal it. A null mesh is
    /// passed on as it is.
    /// </summary>
    private void OnUpdateMesh(Model? mesh) => _mesh.Model = mesh;
}
