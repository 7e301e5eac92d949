/*
 * Holds one authored change to a text material: a property name, a type and a value for each type.
 * ApplyTo picks the property by name and type together, and writes the value that belongs to the
 * type.
 */
namespace Game;

/// <summary>Changes one value of a <see cref="TextMaterial"/>, by its name. A name that it lacks changes nothing.</summary>
[Authored]
public sealed class ShaderPropertyOverride
{
    public string PropertyName { get; init; } = "";

    public ShaderPropertyType ShaderPropertyType { get; init; }

    public int IntProperty { get; init; }

    public float FloatProperty { get; init; }

    public Color ColorProperty { get; init; }

    /// <summary>
    /// Any type but Int reads FloatProperty; ApplyTo uses this only for types other than Color.
    /// </summary>
    private float Number => ShaderPropertyType == ShaderPropertyType.Int ? IntProperty : FloatProperty;

    public void ApplyTo(TextMaterial material)
    {
        // Name and type must both fit: "Outline" with Int and IntProperty 2 sets the outline to 2,
        // but "Outline" with Color matches no case and is passed over.
        switch (PropertyName, IsColor: ShaderPropertyType == ShaderPropertyType.Color)
        {
            case (nameof(material.Outline), false):
                material.Outline = Number;
                break;
            case (nameof(material.Softness), false):
                material.Softness = Number;
                break;
            case (nameof(material.OutlineColor), true):
                material.OutlineColor = ColorProperty;
                break;
            case (nameof(material.UnderlayColor), true):
                material.UnderlayColor = ColorProperty;
                break;
        }
    }
}

public enum ShaderPropertyType
{
    Int = 0,
    Float = 1,
    Color = 3,
}
