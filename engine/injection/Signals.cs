namespace Engine;

/// <summary>Carries messages between the objects of different containers, by type.</summary>
public sealed class Signals
{
    private readonly Dictionary<Type, Delegate?> _listeners = [];

    /// <summary>Allows a kind of signal; the others are refused, so that none is fired in vain for a wrong type.</summary>
    public void Declare<T>() => _listeners.TryAdd(typeof(T), null);

    public void Subscribe<T>(Action<T> listener) => _listeners[typeof(T)] = Delegate.Combine(Find<T>(), listener);

    public void Unsubscribe<T>(Action<T> listener) => _listeners[typeof(T)] = Delegate.Remove(Find<T>(), listener);

    public void Fire<T>(T signal) => Find<T>()?.Invoke(signal);

    private Action<T>? Find<T>() => _listeners.TryGetValue(typeof(T), out var listeners)
        ? (Action<T>?)listeners
        : throw new InvalidOperationException($"Nobody has declared the signal {typeof(T)}. Call {nameof(Declare)} in an installer.");
}
