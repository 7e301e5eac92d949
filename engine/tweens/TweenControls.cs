namespace Engine;

/// <summary>What can be done to a running tween. On one that has ended, or is part of a sequence, it all does nothing.</summary>
public static class TweenControls
{
    /// <summary>Still has something to do. A paused tween is alive.</summary>
    public static bool IsAlive<T>(this T tween) where T : struct, ITween => tween.Running is not null;

    /// <summary>Ends it where it stands. No callback comes any more.</summary>
    public static void Kill<T>(this T tween) where T : struct, ITween => tween.Running?.Kill();

    /// <summary>
    /// Jumps to the end and calls back as if the tween had come that far by itself. An endless tween goes to the end
    /// of a full cycle instead, without callbacks.
    /// </summary>
    public static void Complete<T>(this T tween) where T : struct, ITween => tween.Running?.Complete(silently: false);

    /// <summary>Jumps to the end without any callback.</summary>
    public static void CompleteSilently<T>(this T tween) where T : struct, ITween => tween.Running?.Complete(silently: true);

    public static T Pause<T>(this T tween) where T : struct, ITween
    {
        tween.Running?.IsPaused = true;
        return tween;
    }

    public static void Continue<T>(this T tween) where T : struct, ITween => tween.Running?.Continue();
}
