/*
 * Holds the font settings and reads them from JSON. Read parses the file with the strict options
 * in Format, whose two converters handle colours and vectors, and gives the defaults of the
 * properties if there is no file. CreateMaterials then makes a separate copy of each material for
 * the font that asks.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>What content/fonts/fonts.json says.</summary>
internal sealed record FontList
{
    /// <summary>
    /// An unknown property name raises a JsonException instead of being ignored, so a new setting
    /// needs a property here before it may appear in the file.
    /// </summary>
    private static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new ColorText(), new VectorList() },
    };

    /// <summary>The font of labels that name none.</summary>
    public string Standard { get; init; } = "Roboto-Bold";

    /// <summary>Files that lend the characters a font lacks, first match first.</summary>
    public List<string> Fallbacks { get; init; } = [];

    /// <summary>Which font sets the bold passages of another.</summary>
    public Dictionary<string, string> Bold { get; init; } = [];

    public Dictionary<string, TextMaterial> Materials { get; init; } = [];

    public static FontList Read(string file)
    {
        if (!File.Exists(file))
            return new FontList();

        try
        {
            // A file that holds only the word null gives the defaults, too.
            return JsonSerializer.Deserialize<FontList>(File.ReadAllText(file), Format) ?? new FontList();
        }
        catch (Exception exception) when (exception is JsonException or FormatException)
        {
            // Malformed content surfaces as a ContentException that names the file; an error in
            // opening the file passes through unchanged.
            throw new ContentException($"{file}: {exception.Message}", exception);
        }
    }

    /// <summary>A set of materials for one font; changes to them don't reach other fonts.</summary>
    public List<TextMaterial> CreateMaterials() => [.. Materials.Select(entry => entry.Value.Copy(entry.Key))];

    private sealed class ColorText : JsonConverter<Color>
    {
        public override Color Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => Color.Parse(reader.GetString() ?? "");

        public override void Write(Utf8JsonWriter writer, Color value, JsonSerializerOptions options) => throw new NotSupportedException();
    }

    private sealed class VectorList : JsonConverter<Vector2>
    {
        public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            // Reads the whole array, as a converter must: [2, -3] becomes (2, -3), while null, [2]
            // or [1, 2, 3] doesn't match the pattern and throws.
            var numbers = JsonSerializer.Deserialize<float[]>(ref reader);
            return numbers is [var x, var y] ? new Vector2(x, y) : throw new JsonException("Write a vector as two numbers in brackets.");
        }

        public override void Write(Utf8JsonWriter writer, Vector2 value, JsonSerializerOptions options) => throw new NotSupportedException();
    }
}
