namespace Game.Core;

/// <summary>A routine together with the component it runs on.</summary>
public class CoroutineItem(Component owner, IEnumerator<Wait> routine)
{
    /// <summary>Nothing before <see cref="Start"/>.</summary>
    public Routine? Coroutine { get; private set; }

    public virtual void Start() => Coroutine = owner.Run(routine);

    public void Stop() => owner.Stop(Coroutine);
}

public static class CoroutineTemplate
{
    /// <summary>Acts once, after seconds of game time. <see cref="CoroutineItem.Stop"/> calls it off.</summary>
    public static CoroutineItem WaitAndDoCoroutine(Component owner, float time, Action? action)
    {
        var item = new CoroutineItem(owner, WaitAndDo(time, action));
        item.Start();
        return item;
    }

    private static IEnumerator<Wait> WaitAndDo(float time, Action? action)
    {
        yield return Wait.Seconds(time);
        action?.Invoke();
    }
}
