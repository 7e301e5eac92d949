namespace Game.UI;

/// <summary>The pace of a preset: an ease, written "OutBack", or a drawn curve, written { "curveValue": [[0, 0], [1, 1]] }.</summary>
[Authored]
public sealed class ChangableCurve
{
    [MainValue]
    public Ease easyValue { get; init; } = Ease.InOutSine;

    /// <summary>Replaces the ease.</summary>
    public Curve? curveValue { get; init; }

    public static implicit operator ChangableCurve(Ease ease) => new() { easyValue = ease };

    public static implicit operator ChangableCurve(Curve curve) => new() { curveValue = curve };

    public Tween ApplyTo(Tween tween) => curveValue is null ? tween.Ease(easyValue) : tween.Ease(curveValue);
}
