using Game.Events;

namespace Game.Core;

/// <summary>Blends the scene's light to evening when a wave begins, and back to day when it ends.</summary>
public sealed class Daylight : Component
{
    public const float ChangeSeconds = 3;

    [Authored] private SceneLight _morning = null!;
    [Authored] private SceneLight _day = null!;
    [Authored] private SceneLight _evening = null!;

    /// <summary>How long the morning takes to become day.</summary>
    [Authored] private readonly float _morningSeconds;

    private readonly SceneLight _before = new();
    private readonly SceneLight _now = new();
    private Tween _change;

    /// <summary>How much brighter than usual the sun is; lightning raises it for a moment.</summary>
    public float Intensity
    {
        get => _now.SunIntensity;
        set => _now.SunIntensity = value;
    }

    /// <summary>Begins the day anew in another weather.</summary>
    public void Take(LightSettings weather)
    {
        (_morning, _day, _evening) = (weather.Morning ?? _morning, weather.Day ?? _day, weather.Evening ?? _evening);
        Wake();
    }

    protected override void OnEnable()
    {
        World.Drawing.Light = _now;
        Wake();
        EventHolder<WaveEvents.OnLevelDefenceEnter>.AddListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(OnLevelDefenceExit);
    }

    protected override void OnDisable()
    {
        _change.Kill();
        EventHolder<WaveEvents.OnLevelDefenceEnter>.RemoveListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.RemoveListener(OnLevelDefenceExit);
    }

    private void Wake()
    {
        _now.Blend(_morning, _morning, 1);
        Become(_day, _morningSeconds);
    }

    private void OnLevelDefenceEnter(WaveEvents.OnLevelDefenceEnter e) => Become(_evening, ChangeSeconds);

    private void OnLevelDefenceExit(WaveEvents.OnLevelDefenceExit e) => Become(_day, ChangeSeconds);

    private void Become(SceneLight next, float seconds)
    {
        _change.Kill();
        _before.Blend(_now, _now, 1);
        _change = World.Tweens.Float(0, 1, seconds, part => Show(next, part));
    }

    private void Show(SceneLight next, float part)
    {
        var intensity = Intensity;
        _now.Blend(_before, next, part);
        Intensity = intensity;
    }
}
