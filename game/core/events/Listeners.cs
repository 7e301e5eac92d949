namespace Game.Events;

/// <summary>Listeners of the bus that come and go together.</summary>
/// <example><code>
/// new Listeners()
///     .On&lt;InputEvents.OnPress&gt;(_ => Show())
///     .On&lt;InputEvents.OnUnpress&gt;(_ => Hide());
/// </code></example>
public sealed class Listeners
{
    private readonly List<(Action Add, Action Remove)> _listeners = [];

    public Listeners On<T>(Action<T> listener) where T : class
    {
        _listeners.Add((() => EventHolder<T>.AddListener(listener), () => EventHolder<T>.RemoveListener(listener)));
        return this;
    }

    /// <summary>Hears only the payloads that are meant for this listener, such as those with its id.</summary>
    public Listeners On<T>(Func<T, bool> isAddressed, Action<T> listener) where T : class => On<T>(payload =>
    {
        if (isAddressed(payload))
            listener(payload);
    });

    public void Add()
    {
        foreach (var (add, _) in _listeners)
            add();
    }

    public void Remove()
    {
        foreach (var (_, remove) in _listeners)
            remove();
    }
}
