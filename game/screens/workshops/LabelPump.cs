namespace Game.UI;

/// <summary>Lets a label swell, change its text at the peak, and shrink back.</summary>
public readonly record struct LabelPump(float InScale, float InDuration, Ease InCurve, float OutDuration, Ease OutCurve)
{
    /// <param name="isFlashing">The label also turns white towards the peak.</param>
    public Tween Play(Label label, float delay, bool isFlashing, Action changeText)
    {
        var color = label.Color;

        return label.World.Tweens.Sequence()
            .Wait(delay)
            .Append(label.Rect.TweenScale(InScale, InDuration).Ease(InCurve))
            .Join(label.TweenColor(isFlashing ? Color.White : color, InDuration).Ease(InCurve))
            .Call(changeText)
            .Append(label.Rect.TweenScale(1, OutDuration).Ease(OutCurve))
            .Join(label.TweenColor(color, OutDuration).Ease(OutCurve));
    }
}
