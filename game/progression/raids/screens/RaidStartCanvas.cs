using Game.Components;

namespace Game.UI;

/// <summary>Shows the goals for a moment when a raid begins. As a part of the HUD it begins again if a film has interrupted it.</summary>
public sealed class RaidStartCanvas : Switchable
{
    [Authored, FillsItself] private readonly CanvasGroup _fader = null!;
    [Authored, FillsItself] private readonly List<ProgressResourceCounter> _counters = [];

    /// <summary>Seconds of each fade, and between the two.</summary>
    [Authored] private readonly float _duration = 0.4f, _disappearDelay = 3;
    [Authored] private readonly Ease _curve = Ease.OutQuad;

    [Inject] private readonly RaidController _raidController = null!;

    private Tween _seq;

    public void Initialize()
    {
        _counters.Show(_raidController.GetGoals());
        _fader.Alpha = 0;
        _seq.Kill();

        _seq = World.Tweens.Sequence()
            .Append(_fader.TweenAlpha(1, _duration).Ease(_curve))
            .Wait(_disappearDelay)
            .Append(_fader.TweenAlpha(0, _duration).Ease(_curve))
            .OnDone(Deactivate);
    }

    protected override void OnEnable()
    {
        if (_raidController.NeedResources is null)
            Deactivate();
        else
            Initialize();
    }

    protected override void OnDisable() => _seq.Kill();
}
