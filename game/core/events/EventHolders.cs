namespace Game.Events;

/// <summary>The whole bus: every <see cref="EventHolder{T}"/> that has been used.</summary>
public static class EventHolders
{
    private static readonly List<(Func<Delegate?[]> Listeners, Action Clear)> All = [];

    /// <summary>The listeners of all payload classes, for tools that look for leaks.</summary>
    public static IEnumerable<Delegate> Listeners => All.SelectMany(holder => holder.Listeners()).OfType<Delegate>();

    /// <summary>Removes all listeners and stored payloads.</summary>
    public static void Reset()
    {
        foreach (var holder in All)
            holder.Clear();
    }

    internal static void Register(Func<Delegate?[]> listeners, Action clear) => All.Add((listeners, clear));
}
