namespace Game.Events;

/// <summary>Empties the whole bus, for a test that wants to start afresh.</summary>
public static class EventHolders
{
    internal static List<Action> Cleaners { get; } = [];

    public static void Reset()
    {
        foreach (var clean in Cleaners)
            clean();
    }
}
