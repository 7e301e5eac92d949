namespace Game.Core;

/// <summary>Runs routines for code that gets no services. Without an owner, a routine outlives the scene that started it.</summary>
public sealed class CoroutineRunner : Component
{
    private static CoroutineRunner? instance;

    private readonly Dictionary<string, Routine> startedCoroutines = [];

    public static CoroutineRunner Instance => instance.IsAlive() ? instance : instance = Make(GameStatics.World);

    public static Routine StartRoutine(IEnumerator<Wait> routine, Component? owner = null) => (owner ?? Instance).Run(routine);

    /// <summary>
    /// Starts a routine under a key that stays taken until <see cref="StopRoutine(string, Component?)"/>. If it is taken
    /// already, the routine ends at its first wait, and there is no handle.
    /// </summary>
    public static Routine? StartRoutine(string saveKey, IEnumerator<Wait> routine, Component? owner = null)
    {
        var started = StartRoutine(routine, owner);

        if (Instance.startedCoroutines.TryAdd(saveKey, started))
            return started;

        started.Stop();
        return null;
    }

    public static void StopRoutine(Routine? routine, Component? owner = null) => (owner ?? Instance).Stop(routine);

    public static void StopRoutine(string saveKey, Component? owner = null)
    {
        if (Instance.startedCoroutines.Remove(saveKey, out var routine))
            StopRoutine(routine, owner);
    }

    public static bool IsHasStartedCoroutine(string saveKey) => Instance.startedCoroutines.ContainsKey(saveKey);

    internal static void Reset() => instance = null;

    private static CoroutineRunner Make(World world)
    {
        var runner = new SceneObject(world, "Coroutine Runner");
        world.Objects.Place(runner, world.Objects.Lasting);
        return runner.Add<CoroutineRunner>();
    }
}
