namespace Game.UI;

/// <summary>Lets an icon float up and down, also in a paused game.</summary>
public sealed class FlowingIcon(UiRect _rect)
{
    private readonly Vector2 _rectAnchoredPos = _rect.AnchoredPosition;
    private Tween _flowing;

    public void Flow(float delay)
    {
        var settings = GameConfig.Instance.UITweens.FlowingIcon;
        Flow(settings.FlowingRange, settings.FlowingDuration, settings.FlowingCurve, delay);
    }

    public void Flow(float range, float duration, Ease curve, float delay)
    {
        var target = _rect.AnchoredPosition.Y + range;
        Stop();
        _flowing = _rect.TweenAnchoredY(target, duration).Ease(curve).After(delay).Loops(-1, LoopKind.Yoyo).Real();
    }

    public void Stop()
    {
        _flowing.Kill();
        _rect.AnchoredPosition = _rectAnchoredPos;
    }
}

/// <summary>Floats as long as it is there.</summary>
public sealed class FlowingParent : Component
{
    [Authored] private readonly float _startDelay;
    [Authored] private readonly float _range = 8;
    [Authored] private readonly float _duration = 0.6f;
    [Authored] private readonly Ease _curve = Ease.InOutSine;

    private FlowingIcon _flowing = null!;

    protected override void OnCreate() => _flowing = new FlowingIcon((UiRect)Transform);

    protected override void OnEnable() => _flowing.Flow(_range, _duration, _curve, _startDelay);

    protected override void OnDisable() => _flowing.Stop();
}
