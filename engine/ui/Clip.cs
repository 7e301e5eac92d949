namespace Engine;

/// <summary>Cuts off whatever below its object sticks out of its rectangle.</summary>
public sealed class Clip : Component
{
    protected internal override void OnEnable() => UiRect.Of(this).Parts.Clips = true;

    protected internal override void OnDisable() => UiRect.Of(this).Parts.Clips = false;
}
