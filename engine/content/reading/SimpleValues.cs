/*
 * Converts one node to a value whose type needs no member names. Read tries the table of exact
 * types first, then enums, then a conversion from a number, and at last texts that the type itself
 * understands. ValueReader relies on the difference between null with a reason, which it reports,
 * and null with an empty reason, which sends the node on to be read as a list, a dictionary or a
 * plain object. ObjectReader uses Numbers directly for its short forms.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>Reads numbers, texts, vectors and whatever else is written without naming members.</summary>
internal static class SimpleValues
{
    /// <summary>
    /// Each reader returns null for a node that doesn't fit, and Read then builds the message from
    /// the text beside it. An empty nullable, as from AsNumber, also becomes null when it is boxed.
    /// </summary>
    private static readonly Dictionary<Type, (string Expected, Func<ContentNode, object?> Read)> Readers = new()
    {
        [typeof(bool)] = ("true or false", node => node.IsBool ? node.IsTrue : null),
        [typeof(string)] = ("a text", node => node.IsText ? node.Text : null),
        [typeof(float)] = ("a number", node => node.AsNumber()),
        [typeof(double)] = ("a number", Number<double>),
        [typeof(byte)] = ("a whole number from 0 to 255", Number<byte>),
        [typeof(short)] = ("a whole number", Number<short>),
        [typeof(int)] = ("a whole number", Number<int>),
        [typeof(long)] = ("a whole number", Number<long>),
        [typeof(uint)] = ("a whole number from 0", Number<uint>),
        [typeof(ulong)] = ("a whole number from 0", Number<ulong>),
        [typeof(TimeSpan)] = ("a time such as \"0:15:00\"", node => node.IsText && TimeSpan.TryParse(node.Text, CultureInfo.InvariantCulture, out var time) ? time : null),
        [typeof(Vector2)] = ("[x, y]", node => Numbers(node, 2) is [var x, var y] ? new Vector2(x, y) : null),
        [typeof(Vector3)] = ("[x, y, z]", node => Numbers(node, 3) is [var x, var y, var z] ? new Vector3(x, y, z) : null),
        [typeof(Vector4)] = ("[x, y, z, w]", node => Numbers(node, 4) is [var x, var y, var z, var w] ? new Vector4(x, y, z, w) : null),
        [typeof(Quaternion)] = ("[pitch, yaw, roll] in degrees", node => Numbers(node, 3) is [var x, var y, var z] ? Angles.ToRotation(new Vector3(x, y, z)) : null),
    };

    /// <summary>Reads the value, or returns nothing and says why. Without a reason the type isn't simple.</summary>
    public static object? Read(ContentNode node, Type type, out string problem)
    {
        if (Readers.TryGetValue(type, out var reader))
        {
            var value = reader.Read(node);
            problem = value is null ? $"expected {reader.Expected}, found {node.Describe()}." : "";
            return value;
        }

        problem = "";

        if (type.IsEnum)
            return ReadEnum(node, type, out problem);

        // Lets a bare number stand for a type that converts from float. Only an operator that
        // yields the type itself will do.
        if (node.IsNumber && type.GetMethod("op_Implicit", [typeof(float)]) is { } fromNumber && fromNumber.ReturnType == type)
            return fromNumber.Invoke(null, [node.AsNumber()!.Value]);

        // Other classes are passed on without a reason, since ValueReader may still put the text
        // into their main value.
        return node.IsText && (type.IsValueType || type.IsSealed) ? ReadText(node.Text, type, out problem) : null;
    }

    /// <summary>Exactly so many numbers, or nothing.</summary>
    public static float[]? Numbers(ContentNode node, int count) =>
        node.IsList && node.Items.Count == count && node.Items.All(item => item.IsNumber) ? [.. node.Items.Select(item => item.AsNumber()!.Value)] : null;

    /// <summary>
    /// Parses the text rather than going through float, so a large long keeps all its digits. For
    /// an int, 1e3 is 1000 and 2.5 is refused; for a byte, 300 is out of range and refused too.
    /// </summary>
    private static object? Number<T>(ContentNode node) where T : struct, INumber<T> =>
        node.IsNumber && T.TryParse(node.Text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static object? ReadEnum(ContentNode node, Type type, out string problem)
    {
        problem = "";

        // Only an exact name passes, with the same capitals. Numbers written as text don't.
        if (node.IsText && Enum.IsDefined(type, node.Text))
            return Enum.Parse(type, node.Text);

        var names = Enum.GetNames(type);
        var isSet = type.IsDefined(typeof(FlagsAttribute));
        // Set even if the list below turns out well, so a caller must look at the value before the
        // problem.
        problem = $"expected {(isSet ? "some" : "one")} of {string.Join(", ", names)}, found {node.Describe()}.";

        // Names in a list are joined bit by bit: flags of 1 and 4 give 5, and an empty list gives
        // 0.
        return isSet && node.IsList && node.Items.All(item => item.IsText && names.Contains(item.Text))
            ? Enum.ToObject(type, node.Items.Aggregate(0L, (bits, item) => bits | Convert.ToInt64(Enum.Parse(type, item.Text), CultureInfo.InvariantCulture)))
            : null;
    }

    /// <summary>A type may parse texts itself, or offer named values such as <c>Vector3.Zero</c>.</summary>
    private static object? ReadText(string text, Type type, out string problem)
    {
        problem = "";
        const BindingFlags named = BindingFlags.Public | BindingFlags.Static;

        // Named values go before Parse. They must be of the type itself, so a static member of
        // another type isn't taken for a value.
        if (type.GetProperty(text, named) is { } property && property.PropertyType == type)
            return property.GetValue(null);

        if (type.GetField(text, named) is { } field && field.FieldType == type)
            return field.GetValue(null);

        // No reason is given here, so ValueReader goes on to its other ways of reading.
        if (type.GetMethod("Parse", named, [typeof(string)]) is not { } parse || parse.ReturnType != type)
            return null;

        try
        {
            // Reflection wraps whatever Parse throws. A FormatException inside becomes the reason,
            // and any other exception goes on to the caller.
            return parse.Invoke(null, [text]);
        }
        catch (TargetInvocationException exception) when (exception.InnerException is FormatException)
        {
            problem = exception.InnerException.Message;
            return null;
        }
    }
}
