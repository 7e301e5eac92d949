namespace Engine;

/// <summary>When in the frame a tween moves.</summary>
public enum TweenPhase
{
    Frame,
    Late,
    PhysicsStep,
}

/// <summary>Which of the world's clocks a tween follows.</summary>
internal enum TweenClock
{
    Game,
    Real,
    Wall,
}

/// <summary>What the next pass of a looping tween does.</summary>
public enum LoopKind
{
    /// <summary>Starts again from the beginning.</summary>
    Restart,

    /// <summary>Goes back the way it came.</summary>
    Yoyo,

    /// <summary>Goes on from where the last pass ended.</summary>
    Incremental,
}

/// <summary>How a tween runs. Say it in the statement that builds the tween.</summary>
public static class TweenOptions
{
    /// <summary>The pace from beginning to end; <see cref="Engine.Ease.OutQuad"/> unless told otherwise, linear for a sequence.</summary>
    public static T Ease<T>(this T tween, Ease ease) where T : struct, ITween
    {
        tween.Running?.Settings.Ease = ease;
        return tween;
    }

    /// <summary>The pace as a drawn curve: time runs from 0 to 1, and a value of 1 is the end of the way.</summary>
    public static T Ease<T>(this T tween, Curve curve) where T : struct, ITween
    {
        tween.Running?.Settings.Curve = curve;
        return tween;
    }

    /// <summary>Waits once before the first pass. The start value is read when the wait is over.</summary>
    public static T After<T>(this T tween, float seconds) where T : struct, ITween
    {
        tween.Running?.Settings.Delay = Math.Max(seconds, 0);
        return tween;
    }

    /// <summary>Counts single passes, so there and back is 2. A count of -1 never ends.</summary>
    public static T Loops<T>(this T tween, int count, LoopKind kind = LoopKind.Restart) where T : struct, ITween
    {
        tween.Running?.Settings.Loops = count == 0 ? 1 : count;
        tween.Running?.Settings.LoopKind = kind;
        return tween;
    }

    /// <summary>Takes the end value as a distance from the start value.</summary>
    public static T Relative<T>(this T tween) where T : struct, ITween
    {
        tween.Running?.Settings.IsRelative = true;
        return tween;
    }

    /// <summary>Adds only its own share to the value, so that several tweens can change one value together.</summary>
    public static T Together<T>(this T tween) where T : struct, ITween
    {
        tween.Running?.Settings.IsShared = true;
        return tween;
    }

    /// <summary>Runs on real time, also while the game is paused.</summary>
    public static T Real<T>(this T tween, bool isReal = true) where T : struct, ITween
    {
        tween.Running?.UseClock(isReal ? TweenClock.Real : TweenClock.Game, tween.Running.Settings.Phase);
        return tween;
    }

    /// <summary>Runs on wall time: also while the game is paused, minimised or asleep. The next frame catches up.</summary>
    public static T Wall<T>(this T tween, bool isWall = true) where T : struct, ITween
    {
        tween.Running?.UseClock(isWall ? TweenClock.Wall : TweenClock.Game, tween.Running.Settings.Phase);
        return tween;
    }

    public static T In<T>(this T tween, TweenPhase phase) where T : struct, ITween
    {
        tween.Running?.UseClock(tween.Running.Settings.Clock, phase);
        return tween;
    }

    /// <summary>Makes it a tween of this target: it ends silently with the target, and can be stopped by it.</summary>
    public static T On<T>(this T tween, object target) where T : struct, ITween
    {
        tween.Running?.Settings.Target = target;
        return tween;
    }

    /// <summary>Ends silently as soon as the object has gone back to its pool or is destroyed.</summary>
    public static T TiedTo<T>(this T tween, SceneObject pooled) where T : struct, ITween
    {
        tween.Running?.Settings.Use = new PresentUse(pooled);
        return tween;
    }

    /// <summary>Once, when the delay is over and before the start value is read.</summary>
    public static T OnStart<T>(this T tween, Action callback) where T : struct, ITween
    {
        tween.Running?.Settings.Started += callback;
        return tween;
    }

    public static T OnUpdate<T>(this T tween, Action callback) where T : struct, ITween
    {
        tween.Running?.Settings.Updated += callback;
        return tween;
    }

    /// <summary>At the end of each pass, the last one included.</summary>
    public static T OnLoop<T>(this T tween, Action callback) where T : struct, ITween
    {
        tween.Running?.Settings.Looped += callback;
        return tween;
    }

    /// <summary>Once, after the update that carries the end value.</summary>
    public static T OnDone<T>(this T tween, Action? callback) where T : struct, ITween
    {
        tween.Running?.Settings.Done += callback;
        return tween;
    }
}
