/*
 * Puts the mesh that the stage view has chosen on the renderer, for stages that are initialised
 * and set alike.
 */
namespace Game.Entity;

public sealed class MeshReplacerFenceView : FenceView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshReciever = null!;

    public override void OnSubscribeEvents() => Model.OnMeshSet += OnMeshSet;

    public override void OnUnsubscribeEvents() => Model.OnMeshSet -= OnMeshSet;

    private void OnMeshSet(Model mesh) => _meshReciever.Model = mesh;
}
