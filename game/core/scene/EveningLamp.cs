using Game.Events;

namespace Game.Core;

/// <summary>Turns its lamp up while a wave darkens the day, and down again afterwards.</summary>
public sealed class EveningLamp : Component
{
    [Authored, FillsItself] private readonly Lamp _lamp = null!;

    /// <summary>In the evening. By day the lamp has the intensity that it was authored with.</summary>
    [Authored] private readonly float _intensity = 1;

    private float _dayIntensity;
    private Listeners _listeners = null!;
    private Tween _change;

    protected override void OnCreate()
    {
        _dayIntensity = _lamp.Intensity;
        _listeners = new Listeners()
            .On<WaveEvents.OnLevelDefenceEnter>(_ => TurnTo(_intensity))
            .On<WaveEvents.OnLevelDefenceExit>(_ => TurnTo(_dayIntensity));
    }

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable()
    {
        _listeners.Remove();
        _change.Kill();
        _lamp.Intensity = _dayIntensity;
    }

    private void TurnTo(float intensity)
    {
        _change.Kill();
        _change = World.Tweens.Float(_lamp.Intensity, intensity, Daylight.ChangeSeconds, value => _lamp.Intensity = value);
    }
}
