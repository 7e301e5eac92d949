using System.Text;
using System.Text.Json;

namespace Game;

/// <summary>Remembers the file of the system font that was made last, with its language code.</summary>
public static class TMPFontAssetSerializer
{
    private const string saveDataKey = "language_path";

    public static void SerializeFontPath(string languageCode, string fontPath) => GameStatics.World.Preferences.SetText(
        saveDataKey, Json.Members.Write(new SavePathData { EncodePath = [.. Encoding.ASCII.GetBytes($"{languageCode}|{fontPath}")] }));

    /// <summary>Empty if the remembered font is another language's, or if there is none.</summary>
    public static string DeserializeFontPath(string languageCode)
    {
        try
        {
            var bytes = Json.Members.Read<SavePathData>(GameStatics.World.Preferences.GetText(saveDataKey, "{}"))?.EncodePath ?? [];
            return Encoding.ASCII.GetString([.. bytes]).Split('|') is [var code, var path, ..] && code == languageCode ? path : "";
        }
        catch (JsonException)
        {
            return "";
        }
    }

    private sealed class SavePathData
    {
        public List<byte>? EncodePath { get; set; }
    }
}
