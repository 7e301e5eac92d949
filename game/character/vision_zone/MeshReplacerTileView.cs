namespace Game.Entity;

/// <summary>Swaps the model of the range mark for the shape that is to be shown.</summary>
public sealed class MeshReplacerTileView : VisionZoneView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshFilter = null!;

    public override void OnSubscribeEvents() => Model.OnMeshUpdate += OnMeshUpdate;

    public override void OnUnsubscribeEvents() => Model.OnMeshUpdate -= OnMeshUpdate;

    private void OnMeshUpdate(Model? mesh) => _meshFilter.Model = mesh;
}
