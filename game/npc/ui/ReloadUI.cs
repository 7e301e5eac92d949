/*
 * Drives a fill image and a percent label with separate tweens for flash, reload and fade, each
 * kept in a field so that a later call can finish or stop it. UpdateProgress shows the real count,
 * while Reload only plays a count from 0 to 100. Each settles the running reload before it writes
 * its own values.
 */
namespace Game.UI;

/// <summary>Shows how full a companion's magazine is: it flashes at each shot, and fills up in another colour during a reload.</summary>
public sealed class ReloadUI : Component
{
    /// <summary>
    /// Indexed by percent, 0 to 100, so that a running reload needn't build a new string at each
    /// step.
    /// </summary>
    private static readonly string[] PercentTexts = [.. Enumerable.Range(0, 101).Select(static percent => $"{percent.ToText()}%")];

    [Authored] private readonly UiRect _mainBody = null!;
    [Authored] private readonly Image _progression = null!;
    [Authored] private readonly Label _percent = null!;
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;

    // Durations are seconds. Those of the flash and of the pulse count for each half.
    [Authored] private readonly float _flickScaleCoef;
    [Authored] private readonly Color _flickColor;
    [Authored] private readonly float _flickDuration;
    [Authored] private readonly Ease _flickCurve;
    [Authored] private readonly float _reloadDuration = 2;
    [Authored] private readonly Ease _reloadCurve = Ease.Linear;
    [Authored] private readonly Color _reloadingColor;
    [Authored] private readonly Color _defaultColor;
    [Authored] private readonly float _reloadScaleCoef;
    [Authored] private readonly float _reloadScaleDuration;
    [Authored] private readonly Ease _reloadScaleCurve;
    [Authored] private readonly float _fadeDuration;
    [Authored] private readonly Ease _fadeCurve;

    private Tween _flickSeq;
    private Tween _reloadSeq;
    private Tween _fadeTween;

    public void Show()
    {
        Object.SetActive(true);
        Fade(1);
    }

    public void Hide() => Fade(0).OnDone(() => Object.SetActive(false));

    /// <param name="current">Rounds left.</param>
    /// <param name="target">Rounds in a full magazine.</param>
    public void UpdateProgress(int current, int target)
    {
        // Comes first, since a reload still running would go on to overwrite the count set below.
        _reloadSeq.Complete();
        // Whole-number division rounds down: 7 of 30 rounds gives 700 / 30 = 23. A target of 0
        // shows 0 instead of dividing by zero.
        ShowPercent(target == 0 ? 0 : current * 100 / target);
        Flick();
    }

    /// <summary>Keeps its own time; the reload itself ends with the figure's clip.</summary>
    public void Reload()
    {
        // Both end before the colour is set, or their own last colour changes would replace the
        // reloading colour.
        _flickSeq.Complete();
        _reloadSeq.Complete();
        _progression.Color = _reloadingColor;

        _reloadSeq = World.Tweens.Sequence()
            .Append(World.Tweens.Int(0, 100, _reloadDuration, ShowPercent).Ease(_reloadCurve))
            .Join(_mainBody.TweenScale(_reloadScaleCoef, _reloadScaleDuration).Ease(_reloadScaleCurve))
            .Append(_mainBody.TweenScale(1, _reloadScaleDuration).Ease(_reloadScaleCurve))
            .OnDone(() => _progression.Color = _defaultColor)
            .On(this);
    }

    public void ProgressToDefault()
    {
        _fadeTween.Complete();
        _flickSeq.Complete();
        _reloadSeq.Complete();
        ShowPercent(100);
    }

    private void ShowPercent(int percent) => (_percent.Text, _progression.Fill) = (PercentTexts[Math.Clamp(percent, 0, 100)], percent / 100f);

    private void Flick()
    {
        // Shots during a flash don't restart it, as a new one would take the half-changed colour
        // and scale for its resting state.
        if (_flickSeq.IsAlive())
            return;

        _flickSeq = World.Tweens.Sequence()
            .Append(_progression.TweenColor(_flickColor, _flickDuration).Ease(_flickCurve))
            .Join(_progression.Transform.TweenScale(_flickScaleCoef, _flickDuration).Ease(_flickCurve))
            .Loops(2, LoopKind.Yoyo);
    }

    private Tween Fade(float alpha)
    {
        // Also stops a fade-out begun by Hide, whose callback would otherwise switch the object
        // off after Show.
        _fadeTween.Kill();
        return _fadeTween = _fader.TweenAlpha(alpha, _fadeDuration).Ease(_fadeCurve);
    }
}
