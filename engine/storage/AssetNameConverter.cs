using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Writes an asset as its name. Only the asset service, if there is one, finds the way back to the one shared asset.</summary>
internal sealed class AssetNameConverter(Assets? assets) : JsonConverter<Asset>
{
    public override bool CanConvert(Type typeToConvert) => typeof(Asset).IsAssignableFrom(typeToConvert);

    public override Asset Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options)
    {
        if (assets is null)
            throw new JsonException($"A {typeToConvert.Name} can't come from JSON. Store its name, and ask {nameof(Assets)} for it.");

        return assets.Find(typeToConvert, reader.GetString() ?? "", out var problem) ?? throw new JsonException(problem);
    }

    public override void Write(Utf8JsonWriter writer, Asset value, JsonSerializerOptions options) => writer.WriteStringValue(value.Name);
}
