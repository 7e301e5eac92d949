namespace Game.Shelter;

/// <summary>A step of an action chain: turns models into a preview of themselves.</summary>
public sealed class Preview : Component, IAction
{
    [Authored] private readonly Material _previewMaterial = null!;
    [Authored, FillsItself] private readonly List<ModelRenderer> _renderers = [];

    public void DoAction() => _renderers.ForEach(renderer => renderer.Materials = [_previewMaterial]);

    public void DoActionImmediately() => DoAction();
}
