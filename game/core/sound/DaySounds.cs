/*
 * Keeps one background source filled with the clip that fits the moment. The day clip starts with
 * the component, wave events swap it for the evening clip and back, and each frame the source is
 * muted or unmuted to follow the weather ambience in SoundHandler.
 */
using Game.Events;

namespace Game.Core;

/// <summary>Plays birds by day and crickets during a wave. Both are muted while the weather has a sound of its own.</summary>
public sealed class DaySounds : Component
{
    [Authored] private readonly AudioSource _air = null!;
    [Authored] private readonly AudioClip _day = null!;
    [Authored] private readonly AudioClip _evening = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    protected override void OnEnable()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.AddListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(OnLevelDefenceExit);
    }

    protected override void OnStart() => Become(_day);

    /// <summary>
    /// Muting leaves the clip in place, so a swap made during bad weather is what is heard
    /// afterwards.
    /// </summary>
    protected override void OnFrame() => _air.IsMuted = _soundHandler.HasWeather;

    protected override void OnDisable()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.RemoveListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.RemoveListener(OnLevelDefenceExit);
    }

    private void OnLevelDefenceEnter(WaveEvents.OnLevelDefenceEnter e) => Become(_evening);

    private void OnLevelDefenceExit(WaveEvents.OnLevelDefenceExit e) => Become(_day);

    private void Become(AudioClip clip)
    {
        _air.Clip = clip;
        _air.Play();
    }
}
