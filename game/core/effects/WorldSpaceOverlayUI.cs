namespace Game.Core;

/// <summary>Draws a canvas that hangs in the scene over everything that stands in front of it.</summary>
public sealed class WorldSpaceOverlayUI : Component
{
    [Authored, FillsItself]
    private readonly Canvas _canvas = null!;

    public void ResetMaterials() => _canvas.IsOverScene = true;

    protected override void OnStart() => ResetMaterials();
}
