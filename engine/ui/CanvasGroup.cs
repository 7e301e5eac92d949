namespace Engine;

/// <summary>Fades, disables or opens to touches everything on and below its object. The three are independent.</summary>
public sealed class CanvasGroup : UiComponent
{
    /// <summary>From 0 to 1. A group that can't be seen still takes touches; see <see cref="BlocksTouches"/>.</summary>
    [Authored]
    public float Alpha { get; set; } = 1;

    /// <summary>Off, no control in the group reacts.</summary>
    [Authored]
    public bool Interactable { get; set; } = true;

    /// <summary>Off, touches go through the group to whatever lies beneath.</summary>
    [Authored]
    public bool BlocksTouches { get; set; } = true;

    protected internal override void OnCreate() => Rect.Parts.Group = this;
}
