namespace Game.Core;

/// <summary>A routine together with the component it runs on.</summary>
public sealed class CoroutineItem
{
    private readonly Component _owner;
    private readonly IEnumerator<Wait> _routine;

    public CoroutineItem(Component owner, IEnumerator<Wait> routine, bool start = false)
    {
        (_owner, _routine) = (owner, routine);

        if (start)
            Start();
    }

    /// <summary>Takes over what another item would run, but doesn't run it yet.</summary>
    public CoroutineItem(CoroutineItem other) : this(other._owner, other._routine) { }

    /// <summary>Nothing before <see cref="Start"/>.</summary>
    public Routine? Coroutine { get; private set; }

    public void Start() => Coroutine = _owner.Run(_routine);

    public void Stop() => _owner.Stop(Coroutine);
}
