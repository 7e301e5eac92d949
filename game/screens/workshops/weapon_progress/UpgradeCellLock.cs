namespace Game.UI;

/// <summary>The padlock on a level that is not reached yet. Its durations are seconds, its distances canvas units.</summary>
public sealed class UpgradeCellLock : Switchable
{
    [Authored] private readonly Image _bottomLockPart = null!;
    [Authored] private readonly Image _upperLockPart = null!;

    [Authored] private readonly float _lockUpYDefaultPosition;
    [Authored] private readonly float _lockUpYMoveValue;
    [Authored] private readonly float _lockMoveDuration;
    [Authored] private readonly Ease _lockMoveCurve;

    [Authored] private readonly float _lockShakeValue;
    [Authored] private readonly int _shakeVibrato;
    [Authored] private readonly float _shakeRandomness;
    [Authored] private readonly float _lockShakeDuration;
    [Authored] private readonly Ease _lockShakeCurve;

    [Authored] private readonly float _lockFadeDuration;
    [Authored] private readonly Ease _lockFadeCurve;

    /// <summary>Shows the lock closed, or hides it.</summary>
    public void Set(bool isLocked)
    {
        Object.SetActive(isLocked);
        _upperLockPart.Rect.AnchoredPosition = _upperLockPart.Rect.AnchoredPosition with { Y = _lockUpYDefaultPosition };
        _upperLockPart.Color = _bottomLockPart.Color = Color.White;
    }

    /// <summary>Lifts the shackle, shakes the body, and fades both away.</summary>
    public void Open(float delay) => World.Tweens.Sequence()
        .Wait(delay)
        .Append(_upperLockPart.Rect.TweenAnchoredY(_lockUpYMoveValue, _lockMoveDuration).Ease(_lockMoveCurve))
        .Append(_bottomLockPart.Rect.ShakePosition(Vector3.UnitY * _lockShakeValue, _lockShakeDuration, _shakeVibrato, _shakeRandomness).Ease(_lockShakeCurve))
        .Append(_upperLockPart.TweenAlpha(0, _lockFadeDuration).Ease(_lockFadeCurve))
        .Join(_bottomLockPart.TweenAlpha(0, _lockFadeDuration).Ease(_lockFadeCurve))
        .OnDone(Deactivate);
}
