using System.Globalization;

namespace Game;

/// <summary>Tells partners who reward players for their progress that a level is done, if the publisher has agreed so.</summary>
public static class Offerwall
{
    public static void SendProgressionEvent(int level)
    {
        if (!string.IsNullOrEmpty(GetEventIdFromLevel(level, Vantrel.remoteConfig.OfferwallProgressionData)))
            GameStatics.World.Log.Message($"Partners would hear that level {level} is done.");
    }

    /// <param name="offerwallLevelTokens">Levels with the names by which partners know them, as in "5:abc". Others are skipped.</param>
    public static string? GetEventIdFromLevel(int level, IReadOnlyList<string>? offerwallLevelTokens)
    {
        foreach (var entry in offerwallLevelTokens ?? [])
        {
            if (entry.Split(':') is [var number, var token] && int.TryParse(number, CultureInfo.InvariantCulture, out var known) && known == level)
                return token;
        }

        return null;
    }
}
