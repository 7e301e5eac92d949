using Game.Components;
using Game.Events;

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

    private Listeners _listeners = null!;
    private Tween _seq;

    public void Initialize()
    {
        ShowGoals();
        _fader.Alpha = 0;
        _seq.Kill();

        _seq = World.Tweens.Sequence()
            .Append(_fader.TweenAlpha(1, _duration).Ease(_curve))
            .Wait(_disappearDelay)
            .Append(_fader.TweenAlpha(0, _duration).Ease(_curve))
            .OnDone(Deactivate);
    }

    // Only when the task is shown is it known what an earlier start has left in the place.
    protected override void OnCreate() => _listeners = new Listeners().On<TaskEvents.OnTaskShowingComplete>(_ => ShowGoals());

    protected override void OnEnable()
    {
        _listeners.Add();

        if (_raidController.NeedResources is null)
            Deactivate();
        else
            Initialize();
    }

    protected override void OnDisable()
    {
        _listeners.Remove();
        _seq.Kill();
    }

    private void ShowGoals() => _counters.Show(_raidController.GetGoals());
}
