namespace Game;

/// <summary>The callbacks that get their text again when the language changes, by key in the order of subscription.</summary>
internal sealed class LanguageSubscriptions
{
    private readonly OrderedDictionary<string, (SubscribeToLanguageChangeData Text, List<Action<LocalizationSetData>> Callbacks)> _byKey = [];

    /// <summary>The first subscription of a key fixes its default text and font tag.</summary>
    public void Add(SubscribeToLanguageChangeData text, Action<LocalizationSetData> callback)
    {
        if (!_byKey.TryGetValue(text.Key, out var entry))
            _byKey.Add(text.Key, entry = (text, []));

        entry.Callbacks.RemoveAll(HasLostLabel);

        if (!entry.Callbacks.Contains(callback))
            entry.Callbacks.Add(callback);
    }

    /// <summary>Removes a callback from the first key that has it.</summary>
    public void Remove(Action<LocalizationSetData> callback)
    {
        foreach (var (_, callbacks) in _byKey.Values)
        {
            if (callbacks.Remove(callback))
                return;
        }
    }

    /// <summary>Screens never unbind their setters, which would keep each unloaded scene in memory.</summary>
    public void RemoveUnbound()
    {
        foreach (var (_, callbacks) in _byKey.Values)
            callbacks.RemoveAll(HasLostLabel);
    }

    /// <summary>A callback that throws is logged, and the others still get their texts.</summary>
    public void Send(Log log, Func<SubscribeToLanguageChangeData, LocalizationSetData> lookUp)
    {
        foreach (var (text, callbacks) in _byKey.Values.ToArray())
        {
            foreach (var callback in callbacks.ToArray())
                log.Guard(lookUp(text), callback);
        }
    }

    private static bool HasLostLabel(Action<LocalizationSetData> callback) => callback.Target is LocalizationTextSetter setter && setter.LetGoOfLostLabel();
}

public sealed record SubscribeToLanguageChangeData(string Key, string DefaultText, string FontTag);
