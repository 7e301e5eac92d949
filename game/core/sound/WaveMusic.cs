/*
 * Follows wave, loss and revive events, and remembers in _tune which tune it last asked
 * SoundHandler for. Call sounds a fanfare on its own source and then goes through ChangeTo, which
 * passes on only real changes. The listeners are built once on creation, then added and removed as
 * the component is switched on and off.
 */
using Game.Events;

namespace Game.Core;

/// <summary>
/// Plays a fanfare when a wave begins, is won or is lost, and changes the music with it. The scene's own music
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
    [Inject] private readonly SoundHandler _soundHandler = null!;

    private AudioClip _tune = null!;
    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<WaveEvents.OnLevelDefenceEnter>(_ => Call(_coming, _waveTune))
        .On<WaveEvents.OnLevelDefenceExit>(_ => ChangeTo(_peaceTune))
        .On<UIEvents.OnWaveCompletedMessageShow>(_ => Call(_won, _peaceTune))
        .On<LevelEvents.OnLoseEnter>(_ => Call(_lost, _peaceTune))
        .On<LevelEvents.OnReviveComplete>(_ => ChangeTo(_waveTune));

    protected override void OnEnable()
    {
        // The peace tune counts as playing already, so a change to it before the first wave starts
        // nothing.
        _tune = _peaceTune;
        _listeners.Add();
    }

    protected override void OnDisable() => _listeners.Remove();

    private void Call(AudioClip call, AudioClip tune)
    {
        _calls.Clip = call;
        _calls.Play();
        ChangeTo(tune);
    }

    private void ChangeTo(AudioClip tune)
    {
        // If a win has already brought back the peace tune, a later exit event doesn't start it
        // over.
        if (tune == _tune)
            return;

        _tune = tune;
        _soundHandler.PlayMusic(tune);
    }
}
