using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>
/// One value of a content file, which knows where it stands: files are JSON with comments and trailing commas,
/// and a mistake in a value can be reported with its file, line and field.
/// </summary>
public sealed class ContentNode
{
    private readonly List<ContentNode> _items = [];

    internal ContentNode(string file, int line, JsonTokenType kind, ContentNode? parent, string key)
    {
        File = file;
        Line = line;
        Kind = kind;
        Parent = parent;
        Key = key;
    }

    public string File { get; }

    public int Line { get; }

    /// <summary>The key in the object around this value, or nothing in a list.</summary>
    public string Key { get; }

    /// <summary>The members of an object or the entries of a list, in the file's order.</summary>
    public IReadOnlyList<ContentNode> Items => _items;

    /// <summary>The value of a text; the written form of a number.</summary>
    public string Text { get; internal set; } = "";

    public bool IsObject => Kind == JsonTokenType.StartObject;

    public bool IsList => Kind == JsonTokenType.StartArray;

    public bool IsText => Kind == JsonTokenType.String;

    public bool IsNumber => Kind == JsonTokenType.Number;

    public bool IsTrue => Kind == JsonTokenType.True;

    public bool IsBool => Kind is JsonTokenType.True or JsonTokenType.False;

    public bool IsNull => Kind == JsonTokenType.Null;

    /// <summary>The key begins with a capital letter, so it names a class.</summary>
    public bool NamesClass => Key.Length > 0 && char.IsUpper(Key[0]);

    /// <summary>The keys that lead to this value; objects of a scene are called by their names.</summary>
    public string Path
    {
        get
        {
            var own = Key == "children" ? "" : Key.Length > 0 ? Key : IsObject && this["name"] is { IsText: true } name ? name.Text : "";
            var outer = Parent?.Path ?? "";
            return outer.Length == 0 ? own : own.Length == 0 ? outer : $"{outer}.{own}";
        }
    }

    internal JsonTokenType Kind { get; }

    internal ContentNode? Parent { get; }

    /// <summary>The member with this key, or nothing.</summary>
    public ContentNode? this[string key]
    {
        get
        {
            foreach (var item in _items)
            {
                if (item.Key == key)
                    return item;
            }

            return null;
        }
    }

    /// <summary>The value as a number, or nothing if it is something else.</summary>
    public float? AsNumber() => IsNumber ? float.Parse(Text, CultureInfo.InvariantCulture) : null;

    /// <summary>File, line and field, for messages.</summary>
    public override string ToString() => Path.Length == 0 ? $"{File}:{Line}" : $"{File}:{Line}: {Path}";

    /// <summary>What the value is, for messages.</summary>
    public string Describe() => Kind switch
    {
        JsonTokenType.StartObject => "an object",
        JsonTokenType.StartArray => "a list",
        JsonTokenType.String => $"\"{Text}\"",
        _ => Text,
    };

    /// <summary>The key of this value as a value of its own, for dictionaries.</summary>
    internal ContentNode KeyNode(bool isNumber) =>
        new(File, Line, isNumber ? JsonTokenType.Number : JsonTokenType.String, Parent, Key) { Text = Key };

    internal void Add(ContentNode item) => _items.Add(item);
}
