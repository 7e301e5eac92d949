using Game.Events;

namespace Game.Core;

/// <summary>
/// Calls when a wave comes, is won or has taken everything, and changes the tune under each call. The scene's own tune
/// begins with <see cref="LevelMusicSetter"/>.
/// </summary>
public sealed class WaveMusic : Component
{
    [Authored] private readonly AudioSource _calls = null!;
    [Authored] private readonly AudioClip _coming = null!;
    [Authored] private readonly AudioClip _won = null!;
    [Authored] private readonly AudioClip _lost = null!;
    [Authored] private readonly AudioClip _peaceTune = null!;
    [Authored] private readonly AudioClip _waveTune = null!;
    [Authored] private readonly AudioClip _lostTune = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    private AudioClip _tune = null!;

    protected override void OnEnable()
    {
        _tune = _peaceTune;
        EventHolder<WaveEvents.OnLevelDefenceEnter>.AddListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(OnLevelDefenceExit);
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.AddListener(OnWaveCompletedMessageShow);
        EventHolder<LevelEvents.OnLoseEnter>.AddListener(OnLoseEnter);
        EventHolder<LevelEvents.OnReviveComplete>.AddListener(OnReviveComplete);
    }

    protected override void OnDisable()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.RemoveListener(OnLevelDefenceEnter);
        EventHolder<WaveEvents.OnLevelDefenceExit>.RemoveListener(OnLevelDefenceExit);
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.RemoveListener(OnWaveCompletedMessageShow);
        EventHolder<LevelEvents.OnLoseEnter>.RemoveListener(OnLoseEnter);
        EventHolder<LevelEvents.OnReviveComplete>.RemoveListener(OnReviveComplete);
    }

    private void OnLevelDefenceEnter(WaveEvents.OnLevelDefenceEnter e) => Call(_coming, _waveTune);

    private void OnWaveCompletedMessageShow(UIEvents.OnWaveCompletedMessageShow e) => Call(_won, _peaceTune);

    private void OnLoseEnter(LevelEvents.OnLoseEnter e) => Call(_lost, _lostTune);

    private void OnReviveComplete(LevelEvents.OnReviveComplete e) => ChangeTo(_waveTune);

    private void OnLevelDefenceExit(WaveEvents.OnLevelDefenceExit e) => ChangeTo(_peaceTune);

    private void Call(AudioClip call, AudioClip tune)
    {
        _calls.Clip = call;
        _calls.Play();
        ChangeTo(tune);
    }

    private void ChangeTo(AudioClip tune)
    {
        if (tune == _tune)
            return;

        _tune = tune;
        _soundHandler.PlayMusic(tune);
    }
}
