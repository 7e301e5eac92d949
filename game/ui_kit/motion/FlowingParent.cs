/*
 * Ties a FlowingIcon to this component: built once, started on each enable, stopped and put back
 * on each disable.
 */
namespace Game.UI;

/// <summary>Floats as long as it is there.</summary>
public sealed class FlowingParent : Component
{
    [Authored] private readonly float _startDelay;
    [Authored] private readonly float _range = 8;
    [Authored] private readonly float _duration = 0.6f;
    [Authored] private readonly Ease _curve = Ease.InOutSine;

    private FlowingIcon _flowing = null!;

    /// <summary>
    /// The icon records its resting position here, before the first float moves it.
    /// </summary>
    protected override void OnCreate() => _flowing = new FlowingIcon((UiRect)Transform);

    protected override void OnEnable() => _flowing.Flow(_range, _duration, _curve, _startDelay);

    protected override void OnDisable() => _flowing.Stop();
}
