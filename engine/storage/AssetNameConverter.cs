using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>Writes an asset as its name. There is no way back: only the asset service knows the one shared asset.</summary>
internal sealed class AssetNameConverter : JsonConverter<Asset>
{
    public override bool CanConvert(Type typeToConvert) => typeof(Asset).IsAssignableFrom(typeToConvert);

    public override Asset Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        throw new JsonException($"A {typeToConvert.Name} can't come from JSON. Store its name, and ask {nameof(Assets)} for it.");

    public override void Write(Utf8JsonWriter writer, Asset value, JsonSerializerOptions options) => writer.WriteStringValue(value.Name);
}
