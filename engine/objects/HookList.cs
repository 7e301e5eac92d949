namespace Engine;

/// <summary>The components that get one of the step hooks, in the order in which they were enabled.</summary>
internal sealed class HookList(Log log, Action<Component> hook)
{
    private readonly List<Component?> _components = [];
    private readonly Dictionary<Component, int> _places = [];
    private int _gaps;
    private bool _isRunning;

    public void Add(Component component)
    {
        _places.Add(component, _components.Count);
        _components.Add(component);
    }

    public void Remove(Component component)
    {
        if (!_places.Remove(component, out var place))
            return;

        _components[place] = null;
        _gaps++;
    }

    /// <summary>Calls each component that was in the list at the beginning and still is at its turn.</summary>
    public void Run()
    {
        if (_isRunning)
            throw new InvalidOperationException("A step hook can't step the world.");

        _isRunning = true;
        var count = _components.Count;

        for (var i = 0; i < count; i++)
        {
            if (_components[i] is { } component)
                log.Guard(component, hook);
        }

        _isRunning = false;

        if (_gaps > _components.Count / 2)
            CloseGaps();
    }

    private void CloseGaps()
    {
        _components.RemoveAll(component => component is null);
        _gaps = 0;

        for (var i = 0; i < _components.Count; i++)
            _places[_components[i]!] = i;
    }
}
