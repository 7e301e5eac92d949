/*
 * Maps the stages of a defence to two outputs: short calls on its own horn source, and tunes
 * through SoundHandler. Entering plays the opening call and the defence tune, a win only adds a
 * call, a loss mutes the tune under its call, a revive lets it be heard again, and the exit event
 * hands over to LevelMusicSetter. The listeners are in place only while the component is enabled.
 */
using Game.Events;

namespace Game.Core;

/// <summary>Calls to a defence and from it, and lets another tune play in between. The calls cover the changes.</summary>
public sealed class DefenceMusic : Component
{
    [Authored] private readonly AudioClip _music = null!;
    [Authored] private readonly AudioClip _begins = null!;
    [Authored] private readonly AudioClip _won = null!;
    [Authored] private readonly AudioClip _lost = null!;

    [Authored, FillsItself] private readonly AudioSource _horn = null!;
    [Authored, FillsItself] private readonly LevelMusicSetter _usual = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    protected override void OnEnable()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.AddListener(Begin);
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.AddListener(Win);
        EventHolder<LevelEvents.OnLoseEnter>.AddListener(Lose);
        EventHolder<LevelEvents.OnReviveComplete>.AddListener(GoOn);
        EventHolder<WaveEvents.OnLevelDefenceExit>.AddListener(End);
    }

    protected override void OnDisable()
    {
        EventHolder<WaveEvents.OnLevelDefenceEnter>.RemoveListener(Begin);
        EventHolder<UIEvents.OnWaveCompletedMessageShow>.RemoveListener(Win);
        EventHolder<LevelEvents.OnLoseEnter>.RemoveListener(Lose);
        EventHolder<LevelEvents.OnReviveComplete>.RemoveListener(GoOn);
        EventHolder<WaveEvents.OnLevelDefenceExit>.RemoveListener(End);
    }

    private void Begin(WaveEvents.OnLevelDefenceEnter _)
    {
        Call(_begins);
        _soundHandler.PlayMusic(_music);
    }

    private void Win(UIEvents.OnWaveCompletedMessageShow _) => Call(_won);

    private void Lose(LevelEvents.OnLoseEnter _)
    {
        // The horn is a source apart from the music, so muting the tune doesn't silence the call
        // that follows.
        _soundHandler.MuteMusic();
        Call(_lost);
    }

    /// <summary>
    /// The tune was muted, not stopped, so it goes on without another PlayMusic.
    /// </summary>
    private void GoOn(LevelEvents.OnReviveComplete _) => _soundHandler.UnmuteMusic();

    private void End(WaveEvents.OnLevelDefenceExit _) => _usual.Play();

    private void Call(AudioClip call)
    {
        _horn.Clip = call;
        _horn.Play();
    }
}
