/*
 * Shows whichever model the tool's OnUpdateMesh event brings by handing it to the renderer, null
 * included.
 */
namespace Game.Entity.Tool;

public sealed class MeshToolView : ToolView
{
    [Authored, FillsItself] private readonly ModelRenderer _meshFilter = null!;

    public override void OnSubscribeEvents() => Model.OnUpdateMesh += OnUpdateMesh;

    public override void OnUnsubscribeEvents() => Model.OnUpdateMesh -= OnUpdateMesh;

    private void OnUpdateMesh(Model? mesh) => _meshFilter.Model = mesh;
}
