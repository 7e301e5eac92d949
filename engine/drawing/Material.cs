using System.Numerics;

namespace Engine;

public enum MaterialKind
{
    /// <summary>Lit, shaded, in the way of what lies behind.</summary>
    Solid,

    /// <summary>Lit and see-through by the alpha of its colour.</summary>
    Glass,

    /// <summary>A plan of something yet to be built: see-through, with bright edges and lines that climb.</summary>
    Ghost,

    /// <summary>Light without a body: it brightens what lies behind.</summary>
    Light,
}

/// <summary>Which light runs round the edges of a figure, so that it stands out from the scenery.</summary>
public enum Rim
{
    None,
    Friend,
    Enemy,
}

/// <summary>
/// How a surface looks. Renderers share materials; a change shows on all of them. <see cref="ModelRenderer.OwnMaterial"/>
/// gives a copy to change alone.
/// </summary>
[Authored]
public sealed class Material : Asset
{
    private Dictionary<string, Vector4>? _others;

    public MaterialKind Kind { get; set; }

    public Rim Rim { get; set; }

    /// <summary>Multiplies the colours of the model. "_BaseColor" among the named properties.</summary>
    public Color BaseColor { get; set; } = Color.White;

    /// <summary>Light of its own, added to what falls on it. "_EmissionColor" among the named properties.</summary>
    public Color EmissionColor { get; set; } = Color.Black;

    /// <summary>From 0, whole, to 1, eaten away. "_DissolveValue" among the named properties.</summary>
    public float DissolveValue { get; set; }

    /// <summary>A copy to change without changing this one.</summary>
    public Material Copy() => new()
    {
        Name = Name,
        Kind = Kind,
        Rim = Rim,
        BaseColor = BaseColor,
        EmissionColor = EmissionColor,
        DissolveValue = DissolveValue,
        _others = _others is null ? null : new Dictionary<string, Vector4>(_others),
    };

    internal int Stamp => HashCode.Combine(Kind, Rim, BaseColor, EmissionColor, DissolveValue);

    public Color GetColor(string property) => Color.FromVector(GetVector(property));

    public void SetColor(string property, Color color) => SetVector(property, color.ToVector());

    public float GetFloat(string property) => GetVector(property).X;

    public void SetFloat(string property, float value) => SetVector(property, new Vector4(value, 0, 0, 0));

    /// <summary>A named property; zero if it was never set.</summary>
    public Vector4 GetVector(string property) => property switch
    {
        "_BaseColor" => BaseColor.ToVector(),
        "_EmissionColor" => EmissionColor.ToVector(),
        "_DissolveValue" => new Vector4(DissolveValue, 0, 0, 0),
        _ => _others?.GetValueOrDefault(property) ?? Vector4.Zero,
    };

    public void SetVector(string property, Vector4 value)
    {
        switch (property)
        {
            case "_BaseColor":
                BaseColor = Color.FromVector(value);
                break;
            case "_EmissionColor":
                EmissionColor = Color.FromVector(value);
                break;
            case "_DissolveValue":
                DissolveValue = value.X;
                break;
            default:
                (_others ??= [])[property] = value;
                break;
        }
    }
}
