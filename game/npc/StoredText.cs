using System.Text.Json;

namespace Game.NPCs;

/// <summary>Reads the records that people and props keep as JSON in the preferences.</summary>
internal static class StoredText
{
    /// <summary>False if nothing is stored. A text that is no JSON, or whose record isn't sound, is logged and counts as none.</summary>
    public static bool TryRead<T>(World world, string key, Func<T, bool> isSound, out T record)
    {
        record = default!;

        if (!world.Preferences.Has(key))
            return false;

        var reason = "A value is missing or impossible.";

        try
        {
            if (Json.Fields.Read<T>(world.Preferences.GetText(key)) is { } read && isSound(read))
            {
                record = read;
                return true;
            }
        }
        catch (JsonException exception)
        {
            reason = exception.Message;
        }

        world.Log.Error($"The stored {key} can't be read, so the game goes on without it. {reason}");
        return false;
    }
}
