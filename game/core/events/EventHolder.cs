namespace Game.Events;

/// <summary>
/// The bus: one list of listeners for each payload class. A raise runs inside the call, in the order in which
/// the listeners were added, over the list as it was when the raise began. Remove what you add, in the mirror hook:
/// a scene change doesn't clear these lists.
/// </summary>
public static class EventHolder<T> where T : class
{
    // Replaced at every change and never written to, so that a raise can walk it without a copy.
    private static Action<T>?[] _listreners = [];
    private static T? _currentInfoState;

    static EventHolder() => EventHolders.Register(() => _listreners, () => _listreners = [], () => _currentInfoState = null);

    /// <summary>Adds a listener at the end, even one that is already there; on request it hears the last payload of this scene at once.</summary>
    public static void AddListener(Action<T>? listener, bool instantNotify = false)
    {
        _listreners = [.. _listreners, listener];

        if (instantNotify && _currentInfoState is not null)
            listener?.Invoke(_currentInfoState);
    }

    /// <summary>Removes the earliest registration of this method on this object, if there is one.</summary>
    public static void RemoveListener(Action<T>? listener)
    {
        var place = Array.IndexOf(_listreners, listener);

        if (place >= 0)
            _listreners = [.. _listreners[..place], .. _listreners[(place + 1)..]];
    }

    /// <summary>Raises the event. What a listener throws ends the raise and reaches the caller.</summary>
    public static void CallEvent(T state)
    {
        _currentInfoState = state;

        foreach (var listener in _listreners)
            listener?.Invoke(state);
    }
}
