using Game.UI;

namespace Game.Components;

/// <summary>Bounces an offer on request. Before its object has been active, requests do nothing.</summary>
public sealed class ProposeBounceAnimator : Component
{
    [Authored] private readonly UiRect _buttonRT = null!;
    [Authored] private readonly UiRect _buttonLineRT = null!;

    /// <summary>Canvas units that the shine goes to each side of the middle.</summary>
    [Authored] private readonly float _lineMotionDiapason;
    [Authored] private readonly float _scale = 1.05f;
    [Authored] private readonly float _duration = 0.3f;
    [Authored] private readonly Ease _curve = Ease.InOutSine;
    [Authored] private readonly float _delay;

    private ButtonBounce? _buttonLine;

    public void PlayLoop() => _buttonLine?.PlayLoop(_lineMotionDiapason, _scale, _duration, _curve, _delay);

    public void Play() => _buttonLine?.PlayOneTime(_lineMotionDiapason, _scale, _duration, _curve, _delay);

    public void Stop() => _buttonLine?.Stop();

    protected override void OnCreate() => _buttonLine = new ButtonBounce(_buttonRT, _buttonLineRT);
}
