namespace Engine;

/// <summary>Works on the rectangle of its object, and can't do without one.</summary>
public abstract class UiComponent : Component
{
    public UiRect Rect => Transform as UiRect
        ?? throw new InvalidOperationException($"{this} needs a rectangle. Make its object with a {nameof(UiRect)}, or write \"rect\" in its content.");
}
