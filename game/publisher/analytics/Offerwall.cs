namespace Game;

/// <summary>Reports completed levels to partners that reward players for their progress.</summary>
public static class Offerwall
{
    public static void SendProgressionEvent(int level)
    {
        if (GetEventIdFromLevel(level, Vantrel.remoteConfig.OfferwallProgressionData) is not { Length: > 0 } token)
            return;

        SendAttributionEvent(token);

        // The token would let a reader of the log claim the reward.
        GameStatics.World.Log.Message($"The offerwall hears that level {level} is done.");
    }

    /// <summary>The token of the first entry for this level, or the empty text; nothing without a list.</summary>
    /// <param name="offerwallLevelTokens">Levels with their tokens, as in "5:abc". Entries of another form are skipped.</param>
    public static string? GetEventIdFromLevel(int level, IReadOnlyList<string?>? offerwallLevelTokens) => offerwallLevelTokens is { Count: > 0 }
        ? LevelEndToken.Parse(offerwallLevelTokens).FirstOrDefault(token => token.endLevel == level)?.endToken ?? ""
        : null;

    public static void SendAttributionEvent(string token) => VantrelManager.Attribution?.SendEvent(token, new Dictionary<string, string>());
}
