namespace Game.UI;

/// <summary>
/// A bar that shows progress in whole percent, or how long something still takes. Bars are part of the game, so they
/// stand still while it is paused, but for those that fill with a wait on the wall clock.
/// </summary>
public abstract class BaseProgressBar : Switchable
{
    private const float CompletionSeconds = 0.33f;

    [Authored] private readonly Image _progress = null!;

    private Tween _smoothUpdate;

    public virtual void Init(int current, int target) => SetFill(Share(current, target));

    public virtual void ReversedInit(int current, int target) => SetFill(1 - Share(current, target));

    /// <summary>Full; a bar that is moving moves on.</summary>
    public virtual void Init() => _progress.Fill = 1;

    /// <summary>Comes a little closer to the progress. Call it in every frame.</summary>
    public virtual void UpdateValues(int current, int target) => Approach(Share(current, target));

    public virtual void UpdateValues(int current, int target, ProgressBarUpdateConfig config) => Move(Share(current, target), config);

    /// <inheritdoc cref="UpdateValues(int, int)"/>
    public virtual void ReversedUpdateValues(int current, int target)
    {
        _smoothUpdate.Kill();
        Approach(1 - Share(current, target));
    }

    public virtual void ReversedUpdateValues(int current, int target, ProgressBarUpdateConfig config) =>
        Move(1 - Share(current, target), config);

    /// <summary>Fills from empty to full in so many seconds.</summary>
    public virtual void SetProgressionTimer(float duration) => Run(0, 1, duration).Wall();

    public virtual void SetReversedProgressionTimer(float duration) => Run(1, 0, duration);

    /// <summary>Joins a countdown of which only a part is left.</summary>
    public virtual void SetReversedProgressionTimer(float duration, float leftDuration) =>
        Run(ShareLeft(duration, leftDuration), 0, leftDuration);

    /// <inheritdoc cref="SetReversedProgressionTimer(float, float)"/>
    public virtual void SetProgressionTimer(float duration, float leftDuration) =>
        Run(1 - ShareLeft(duration, leftDuration), 1, leftDuration).Wall();

    public void ImmediatelyComplete() => Run(_progress.Fill, 1, CompletionSeconds);

    private static float Share(int current, int target) => target == 0 ? 0 : current * 100L / target / 100f;

    /// <summary>A countdown that is over has no length any more.</summary>
    private static float ShareLeft(float duration, float leftDuration) => duration > 0 ? leftDuration * 100 / duration / 100 : 0;

    private void SetFill(float fill)
    {
        _smoothUpdate.Kill();
        _progress.Fill = fill;
    }

    private void Approach(float fill) => _progress.Fill += (fill - _progress.Fill) * Math.Clamp(World.Time.Delta, 0, 1);

    private void Move(float fill, ProgressBarUpdateConfig config)
    {
        _smoothUpdate.Kill();
        _smoothUpdate = _progress.TweenFill(fill, config.Duration).Ease(config.Curve);
    }

    private Tween Run(float from, float to, float seconds)
    {
        _smoothUpdate.Kill();
        return _smoothUpdate = _progress.TweenFill(to, seconds, from).Ease(Ease.Linear);
    }
}

/// <param name="Duration">Seconds.</param>
public record struct ProgressBarUpdateConfig(float Duration, Ease Curve);
