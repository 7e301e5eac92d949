using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Engine;

/// <summary>
/// Turns records into one line of JSON and back. Enumerations are numbers, dictionary keys texts, dates ISO 8601 with
/// the local offset, and vectors { x, y, z }. Unknown keys are ignored, and missing ones keep their defaults.
/// A text that is no JSON, or doesn't fit, throws a <see cref="JsonException"/>.
/// </summary>
public sealed class Json
{
    private readonly JsonSerializerOptions _options;

    private Json(Action<JsonTypeInfo> describe, bool ignoresCase = false, Assets? assets = null) => _options = new JsonSerializerOptions
    {
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { describe } },
        PropertyNameCaseInsensitive = ignoresCase,
        IncludeFields = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        Converters = { new AssetNameConverter(assets) },
    };

    /// <summary>
    /// Keys are the public fields and properties. What is written comes back, also into properties that only their
    /// own class may set, and into those that just show a field: <c>Level</c> finds <c>_level</c>.
    /// </summary>
    public static Json Members { get; } = new(JsonMembers.DescribePublic);

    /// <summary>Like <see cref="Members"/>, and reads keys in any case: for what others write.</summary>
    public static Json AnyCase { get; } = new(JsonMembers.DescribePublic, ignoresCase: true);

    /// <summary>
    /// Keys are all fields of a record, private ones too, under their own names and in declared order. An automatic
    /// property is stored as <c>&lt;Name&gt;k__BackingField</c>.
    /// </summary>
    public static Json Fields { get; } = new(JsonMembers.DescribeFields);

    /// <summary>Like <see cref="Fields"/>, and turns the names of assets back into them.</summary>
    public static Json FieldsWith(Assets assets) => new(JsonMembers.DescribeFields, assets: assets);

    /// <summary>Works out on another thread how a large record is written, which would stall the frame that first does so.</summary>
    public void Prepare<T>() => Task.Run(() => _options.GetTypeInfo(typeof(T)));

    public string Write<T>(T value) => JsonSerializer.Serialize(value, value?.GetType() ?? typeof(T), _options);

    /// <summary>The same as <see cref="Write"/>, ready to be stored.</summary>
    public byte[] WriteBytes<T>(T value) => JsonSerializer.SerializeToUtf8Bytes(value, value?.GetType() ?? typeof(T), _options);

    /// <summary>Reads a new value; nothing for the text "null".</summary>
    public T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, _options);

    /// <summary>
    /// Changes an existing record, and the records inside it, where the text has a key. All or nothing: a text that
    /// doesn't fit leaves the record as it was, like an empty one.
    /// </summary>
    public void Overwrite(object record, string text)
    {
        if (string.IsNullOrWhiteSpace(text))
            return;

        using var document = JsonDocument.Parse(text);

        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException($"The members of a {record.GetType().Name} stand in braces, but this is {document.RootElement.ValueKind}.");

        var changes = new List<(object Record, JsonPropertyInfo Member, object? Value)>();
        Collect(record, document.RootElement, changes);

        foreach (var (changed, member, value) in changes)
            member.Set!(changed, value);
    }

    private void Collect(object record, JsonElement keys, List<(object Record, JsonPropertyInfo Member, object? Value)> changes)
    {
        var members = _options.GetTypeInfo(record.GetType()).Properties;
        var comparison = _options.PropertyNameCaseInsensitive ? StringComparison.OrdinalIgnoreCase : StringComparison.Ordinal;

        foreach (var key in keys.EnumerateObject())
        {
            var member = members.FirstOrDefault(member => member.Name.Equals(key.Name, comparison));

            if (member?.Set is null)
                continue;

            var type = _options.GetTypeInfo(member.PropertyType);

            if (key.Value.ValueKind == JsonValueKind.Object && type.Kind == JsonTypeInfoKind.Object && member.Get?.Invoke(record) is { } inner)
            {
                Collect(inner, key.Value, changes);

                // A struct was read as a copy, so it has to be written back.
                changes.Add((record, member, inner));
            }
            else
            {
                changes.Add((record, member, key.Value.Deserialize(type)));
            }
        }
    }
}
