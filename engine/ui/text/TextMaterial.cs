using System.Numerics;

namespace Engine;

/// <summary>The outline and shadow of a font's letters. All texts that use one change with it.</summary>
[Authored]
public sealed class TextMaterial : Asset
{
    /// <summary>Width of the line round each letter, in canvas units.</summary>
    public float Outline { get; set; }

    public Color OutlineColor { get; set; } = Color.Black;

    /// <summary>How far the shadow lies from the letters.</summary>
    public Vector2 Underlay { get; set; }

    public Color UnderlayColor { get; set; } = Color.Clear;

    /// <summary>Blurs the shadow by so many canvas units.</summary>
    public float Softness { get; set; }

    /// <summary>On a canvas in the world, lets the text show through what stands in front of it.</summary>
    public bool IsOverScene { get; set; }

    internal TextMaterial Copy(string name)
    {
        var copy = (TextMaterial)MemberwiseClone();
        copy.Name = name;
        return copy;
    }
}
