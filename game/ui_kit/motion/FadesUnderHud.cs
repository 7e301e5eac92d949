namespace Game.Components;

/// <summary>Hides a sign of the world where it slides under the head of the HUD, since it would read as a part of that.</summary>
public sealed class FadesUnderHud : Component
{
    /// <summary>Where it begins to fade and where it is gone, as shares of the screen's height.</summary>
    private const float Begin = 0.83f, End = 0.865f;

    [Authored, FillsItself] private readonly CanvasGroup _group = null!;

    protected override void OnAfterFrame() =>
        _group.Alpha = Math.Clamp((End - World.Cameras.ToViewport(Transform.Position).Y) / (End - Begin), 0, 1);
}
