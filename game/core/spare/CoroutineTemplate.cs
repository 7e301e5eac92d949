namespace Game.Core;

public static class CoroutineTemplate
{
    /// <summary>Acts once, after seconds of game time. <see cref="CoroutineItem.Stop"/> calls it off.</summary>
    public static CoroutineItem WaitAndDoCoroutine(Component owner, float time, Action? action) => new(owner, WaitAndDo(time, action), start: true);

    private static IEnumerator<Wait> WaitAndDo(float time, Action? action)
    {
        yield return Wait.Seconds(time);
        action?.Invoke();
    }
}
