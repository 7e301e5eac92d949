namespace Game.Events;

/// <summary>The whole bus: every <see cref="EventHolder{T}"/> that has been used.</summary>
public static class EventHolders
{
    private static readonly List<(Func<Delegate?[]> Listeners, Action RemoveListeners, Action ForgetPayload)> All = [];

    /// <summary>The listeners of all payload classes, for tools that look for leaks.</summary>
    public static IEnumerable<Delegate> Listeners => All.SelectMany(holder => holder.Listeners()).OfType<Delegate>();

    /// <summary>Removes all listeners and stored payloads.</summary>
    public static void Reset()
    {
        foreach (var holder in All)
            holder.RemoveListeners();

        ForgetPayloads();
    }

    internal static void ForgetPayloads()
    {
        foreach (var holder in All)
            holder.ForgetPayload();
    }

    internal static void Register(Func<Delegate?[]> listeners, Action removeListeners, Action forgetPayload) =>
        All.Add((listeners, removeListeners, forgetPayload));
}
