namespace Engine;

/// <summary>Cuts off whatever below its object sticks out of its rectangle.</summary>
public sealed class Clip : UiComponent
{
    protected internal override void OnEnable() => Rect.Parts.Clips = true;

    protected internal override void OnDisable() => Rect.Parts.Clips = false;
}
