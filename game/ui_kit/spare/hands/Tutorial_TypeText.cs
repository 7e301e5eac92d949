/*
 * Types the label's own text over a time that is either fixed or multiplied by the typed length:
 * 10 letters at 0.06 take 0.6 seconds.
 */
namespace Brimvale.UI;

/// <summary>Types its label's text letter by letter.</summary>
public sealed class Tutorial_TypeText : TutorialItem
{
    [Authored, FillsItself] private readonly Label text = null!;
    [Authored] private readonly float time = 0.06f;
    [Authored] private readonly TimeType timeType;

    public enum TimeType
    {
        TimeForEachChar,
        FullTime,
    }

    protected override Tween Animate() =>
        text.TweenText(text.Text, timeType == TimeType.FullTime ? time : time * new TypedText(text.Text).Length).Ease(Ease.Linear);
}
