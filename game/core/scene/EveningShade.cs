using Game.Events;

namespace Game.Core;

/// <summary>Lays shade over its models while a wave darkens the day, so that glowing marks don't outshine the enemies.</summary>
public sealed class EveningShade : Component
{
    /// <summary>Authored switched off, with the colour of the shade.</summary>
    [Authored, FillsItself] private readonly Highlight _shade = null!;

    /// <summary>How much of its colour covers the models in the evening, from 0 to 1.</summary>
    [Authored] private readonly float _overlay = 0.5f;

    private Listeners _listeners = null!;
    private Tween _change;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<WaveEvents.OnLevelDefenceEnter>(_ => Darken())
        .On<WaveEvents.OnLevelDefenceExit>(_ => TurnTo(0).OnDone(SwitchOff));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable()
    {
        _listeners.Remove();
        _change.Kill();
        SwitchOff();
    }

    private void Darken()
    {
        _shade.Enabled = true;
        TurnTo(_overlay);
    }

    private Tween TurnTo(float overlay)
    {
        _change.Kill();
        return _change = _shade.TweenOverlay(overlay, Daylight.ChangeSeconds);
    }

    private void SwitchOff() => (_shade.Enabled, _shade.Overlay) = (false, 0);
}
