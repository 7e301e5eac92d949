namespace Engine;

/// <summary>
/// A handle on a running tween. Keep it as long as you like: once the tween has ended, it does nothing for ever.
/// <para>
/// A tween is built and forgotten: <c>door.TweenLocalAngles(open, 0.4f).Ease(Ease.OutBack).After(0.2f)</c>. It starts to move
/// at the next update, never inside the call. <see cref="TweenOptions"/> says how it runs, <see cref="TweenControls"/>
/// how it ends.
/// </para>
/// </summary>
public readonly struct Tween : ITween
{
    private readonly RunningTween? _running;
    private readonly long _id;

    internal Tween(RunningTween running)
    {
        _running = running;
        _id = running.Id;
    }

    RunningTween? ITween.Running => Running;

    internal RunningTween? Running => _running is not null && _running.Id == _id ? _running : null;
}

/// <summary>A <see cref="Tween"/> or a <see cref="Sequence"/>.</summary>
public interface ITween
{
    internal RunningTween? Running { get; }
}
