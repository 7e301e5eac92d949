/*
 * Initialize counts the figure from the old power to the new one while fist and figure bounce. The
 * inherited Show fades the message on its own, so the caller picks a delay that fits the fade. The
 * arrow is started and stopped with the component.
 */
namespace Game.UI;

/// <summary>Counts the character's power up.</summary>
public sealed class PowerUpMessage : BaseMessage
{
    /// <summary>The figure jumps a little later than the fist.</summary>
    private const float FigureDelay = 0.1f;

    [Authored] private readonly Label _powerCounter = null!;
    [Authored] private readonly UiRect _arrow = null!;
    [Authored] private readonly UiRect _fist = null!;
    [Authored, FillsItself] private readonly AudioSource _tick = null!;

    private FlowingIcon _flowingArrow = null!;
    private Tween _counterChange;
    private Tween _bounce;

    public void Initialize(int previousPower, int currentPower, float delay)
    {
        var settings = GameConfig.Instance.PowerUp;
        // The old count is completed before the text is set, so it cannot write over the new
        // starting figure.
        _counterChange.Complete();
        _powerCounter.Text = previousPower.ToText();

        _counterChange = World.Tweens
            .Int(previousPower, currentPower, settings.MessageUpdateDuration, Count)
            .Ease(settings.MessageUpdateCurve)
            .After(delay)
            .On(this);

        Bounce(delay, settings.MessageUpdateDuration);
    }

    protected override void OnCreate() => _flowingArrow = new FlowingIcon(_arrow);

    protected override void OnEnable() => _flowingArrow.Flow(0);

    protected override void OnDisable() => _flowingArrow.Stop();

    private void Count(int power)
    {
        var figure = power.ToText();

        // Compares texts, not numbers, so values that ToText renders alike neither rewrite the
        // label nor tick.
        if (figure == _powerCounter.Text)
            return;

        _powerCounter.Text = figure;

        // Keeps quick changes from starting the tick over when it has only just begun.
        if (!_tick.HasJustBegun)
            _tick.Play();
    }

    private void Bounce(float delay, float seconds)
    {
        _bounce.Complete();
        // Both start from one, or a bounce cut short could leave its size as the one to return to.
        _powerCounter.Transform.LocalScale = _fist.LocalScale = Vector3.One;

        _bounce = World.Tweens.Sequence()
            .Append(Jump(_fist))
            .Insert(FigureDelay, Jump(_powerCounter.Transform))
            .After(delay);

        Tween Jump(Transform jumper)
        {
            var settings = GameConfig.Instance.UI.InGame;
            // A coefficient of 0.2 takes the scale from 1 to 1.2 and, on the second loop, back.
            return jumper.TweenScale(1 + settings.CounterScalingCoef, seconds).Ease(settings.CounterScalingCurve).Loops(2, LoopKind.Yoyo);
        }
    }
}
