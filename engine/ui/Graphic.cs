using System.Numerics;

namespace Engine;

/// <summary>Something that a canvas shows in the rectangle of its object.</summary>
public abstract class Graphic : UiComponent
{
    [Authored]
    public Color Color { get; set; } = Color.White;

    public float Alpha
    {
        get => Color.A;
        set => Color = Color.WithAlpha(value);
    }

    /// <summary>
    /// Keeps touches from what lies beneath: for panels and covers. Elements that handle the pointer do so anyway; all
    /// others let it through, or the player couldn't walk.
    /// </summary>
    [Authored]
    public bool BlocksTouches { get; set; }

    /// <summary>The size that shows all of it.</summary>
    public virtual Vector2 PreferredSize => Rect.Size;

    protected internal override void OnEnable() => Rect.Parts.Graphics.Add(this);

    protected internal override void OnDisable() => Rect.Parts.Graphics.Remove(this);

    internal abstract void Paint(UiPainter painter);

    /// <summary>Whether there is anything at a point of the element, for touches.</summary>
    internal virtual bool Covers(Vector2 point) => true;
}
