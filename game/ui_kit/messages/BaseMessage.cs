namespace Game.UI;

/// <summary>Appears, stays for a moment and goes, also in a paused game.</summary>
public abstract class BaseMessage : Switchable
{
    [Authored, FillsItself] private readonly CanvasGroup _fadeGroup = null!;

    /// <summary>How much longer it stays than other messages.</summary>
    [Authored] private readonly float _extraSeconds;

    private Tween _appearanceSeq;

    /// <summary>Begins anew, whatever it was doing. Then only the last caller hears of the end.</summary>
    public void Show(Action? onComplete)
    {
        var settings = GameConfig.Instance.UI.InGame;
        _appearanceSeq.Kill();
        _fadeGroup.Alpha = 0;

        _appearanceSeq = World.Tweens.Sequence()
            .Wait(settings.MessageAppearanceDuration)
            .Append(_fadeGroup.TweenAlpha(1, settings.MessageAppearanceDuration).Ease(settings.MessageAppearanceCurve))
            .Wait(settings.MessageLifetime + _extraSeconds)
            .Append(_fadeGroup.TweenAlpha(0, settings.MessageAppearanceDuration).Ease(settings.MessageAppearanceCurve))
            .OnDone(onComplete)
            .Real();
    }
}
