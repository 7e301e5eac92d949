namespace Game;

/// <summary>
/// Has the ways worked out anew where an obstacle has come or gone. A single change counts at once. Changes that follow
/// each other closely are collected, so that a wave which breaks five fences costs one look at the ground.
/// </summary>
public static class AIHandler
{
    private const float MERGE_RADIUS = 5;
    private const float UPDATE_DELAY_SEC = 0.25f;

    private static readonly List<Bounds> _boundsToUpdate = [];
    private static double _lastUpdateTime;
    private static Tween _waitTimeTween;
    private static Scene? _scene;

    /// <summary>Changes are being collected, so the ways don't know of them yet.</summary>
    public static bool IsRescanPending => _waitTimeTween.IsAlive();

    private static World World => GameStatics.World;

    public static void Rescan(Bounds bounds)
    {
        ForgetOldScene();

        if (IsRescanPending)
        {
            _boundsToUpdate.Add(bounds);
        }
        else if (_lastUpdateTime == 0 || _lastUpdateTime + UPDATE_DELAY_SEC < World.Time.Now)
        {
            Submit(bounds);
        }
        else
        {
            _boundsToUpdate.Add(bounds);
            _waitTimeTween = World.Tweens.Call(UPDATE_DELAY_SEC, SubmitAll).Real();
        }
    }

    internal static void LetGoOf(Scene unloaded)
    {
        if (_scene == unloaded)
            _scene = null;
    }

    internal static void Reset()
    {
        _boundsToUpdate.Clear();
        (_lastUpdateTime, _waitTimeTween, _scene) = (0, default, null);
    }

    private static void SubmitAll()
    {
        ForgetOldScene();
        World.Navigation.IsBatching = true;

        foreach (var area in NearbyBounds.Group(_boundsToUpdate, MERGE_RADIUS))
            Submit(area);

        _boundsToUpdate.Clear();
        World.Navigation.IsBatching = false;
        World.Navigation.Flush();
    }

    private static void Submit(Bounds area)
    {
        World.Navigation.UpdateArea(area);
        _lastUpdateTime = World.Time.Now;
    }

    private static void ForgetOldScene()
    {
        if (_scene == World.Objects.Current)
            return;

        _scene = World.Objects.Current;
        _boundsToUpdate.Clear();
        _waitTimeTween.Kill();
    }
}
