using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>Decides which members of a record <see cref="Json"/> writes, and how it sets them again.</summary>
internal static class JsonMembers
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static void DescribePublic(JsonTypeInfo type)
    {
        if (!Begin(type))
            return;

        foreach (var member in type.Properties)
        {
            if (member.Set is null && member.AttributeProvider is PropertyInfo property)
                member.Set = FindSetter(property);
        }
    }

    public static void DescribeFields(JsonTypeInfo type)
    {
        if (!Begin(type))
            return;

        type.Properties.Clear();

        foreach (var field in Lineage(type.Type).SelectMany(owner => owner.GetFields(Own)))
        {
            if (typeof(Delegate).IsAssignableFrom(field.FieldType) || field.IsDefined(typeof(JsonIgnoreAttribute)))
                continue;

            var member = type.CreateJsonPropertyInfo(field.FieldType, field.Name);
            member.Get = field.GetValue;
            member.Set = field.SetValue;
            type.Properties.Add(member);
        }
    }

    /// <summary>Tells whether this is a record whose members are to be chosen.</summary>
    private static bool Begin(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return false;

        if (type.Type == typeof(Vector2) || type.Type == typeof(Vector3) || type.Type == typeof(Quaternion) || type.Type == typeof(Color))
        {
            DescribeParts(type);
            return false;
        }

        // A constructor with parameters can't be asked for a record that is still to be filled.
        if (!type.Type.IsValueType && !type.Type.IsAbstract)
            type.CreateObject = FindConstructor(type.Type);

        return true;
    }

    /// <summary>Leaves the numbers that a vector or colour is made of, as x, y, z or r, g, b, a.</summary>
    private static void DescribeParts(JsonTypeInfo type)
    {
        for (var i = type.Properties.Count - 1; i >= 0; i--)
        {
            var part = type.Properties[i];

            if (part.PropertyType == typeof(float) && part.Name.Length == 1)
                part.Name = part.Name.ToLowerInvariant();
            else
                type.Properties.RemoveAt(i);
        }
    }

    private static Func<object> FindConstructor(Type type) => type.GetConstructor(Own, []) is { } constructor
        ? () => constructor.Invoke(null)
        : () => RuntimeHelpers.GetUninitializedObject(type);

    private static Action<object, object?>? FindSetter(PropertyInfo property)
    {
        // Seen from a derived class, a property hides the private setter of its own class.
        var owner = property.DeclaringType!;
        var declared = owner.GetProperty(property.Name, Own)!;

        if (declared.CanWrite)
            return declared.SetValue;

        var field = owner.GetField($"<{property.Name}>k__BackingField", Own)
            ?? owner.GetField($"_{char.ToLowerInvariant(property.Name[0])}{property.Name[1..]}", Own);

        return field?.FieldType == property.PropertyType ? field.SetValue : null;
    }

    /// <summary>A class and its base classes, the oldest first.</summary>
    private static IEnumerable<Type> Lineage(Type type) =>
        type.BaseType is { } parent ? Lineage(parent).Append(type) : [type];
}
