/*
 * Checks which clips are heard in the first level after events, while the game is held, and when
 * several things happen at once. Sources collects the audio sources heard at that moment; Heard
 * and Call read it anew at each use, so a value needed later has to be kept in a local.
 */
using Engine;
using Game.Core;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Content;

public sealed class GameSoundTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    private IEnumerable<string> Heard => Sources.Select(source => source.Clip!.Name).Order();

    /// <summary>The horn, or another jingle of a wave. Which one it is, content may change.</summary>
    private string Call => Assert.Single(Sources, source => source.Object.Name == "Calls").Clip!.Name;

    private IEnumerable<AudioSource> Sources
    {
        get
        {
            var sources = new List<AudioSource>();
            _run.World.Objects.FindAll(sources);
            return sources.Where(source => source.IsHeard);
        }
    }

    [Fact]
    public void The_tune_changes_with_the_calls_of_a_wave()
    {
        Assert.Equal(["birds", "day"], Heard);

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        var horn = Call;
        // The jingle is taken out by its own name, whichever it is, and the rest must match
        // exactly.
        Assert.Equal(["crickets", "defence"], Heard.Except([horn]));

        GameRun.Raise(new LevelEvents.OnLoseEnter());
        var lost = Call;
        Assert.Equal(["crickets", "day"], Heard.Except([lost]));

        GameRun.Raise(new LevelEvents.OnReviveComplete());
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(0));
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        Assert.Equal(["birds", "day"], Heard.Except([Call]));
        // The horn, the defeat and the victory must be three different clips, although their names
        // are left open.
        Assert.Equal(3, new[] { horn, lost, Call }.Distinct().Count());
    }

    [Fact]
    public void A_screen_that_stops_the_game_brings_its_own_tune()
    {
        var screen = _run.Find<SoundHandler>();
        // The handler itself is the key of the hold, so the same object has to release it below.
        _run.World.Time.Hold(screen);
        _run.Step();
        Assert.Equal(["birds", "menu"], Heard);

        // Music asked for during the hold is not heard yet; it takes over from the menu tune after
        // the release.
        screen.PlayMusic(_run.World.Assets.Get<AudioClip>("defence"));
        _run.Step();
        Assert.Equal(["birds", "menu"], Heard);

        _run.World.Time.Release(screen);
        _run.Step();
        Assert.Equal(["birds", "defence"], Heard);
    }

    [Fact]
    public void What_happens_in_the_same_moment_is_heard_together()
    {
        // No step lies between the two events and the check, so neither sound may push out the
        // other.
        GameRun.Raise(new TurretEvents.OnTurretBuilded(1));
        GameRun.Raise(new TaskEvents.Progression.OnComplete());
        Assert.Equal(["birds", "claim", "day", "task_done"], Heard);

        var motorbike = _run.Find<MotorbikeController>();
        _run.Run(seconds: 2);

        // Strikes until the alarm sounds, without letting time pass, so the sound of a blow is
        // still heard beside it. After 100 blows it gives up and the check below fails.
        for (var blows = 0; blows < 100 && !Heard.Contains("moto_alarm"); blows++)
            motorbike.ApplyDamage(10, isCharacter: false);

        Assert.Contains("moto_alarm", Heard);
        Assert.Contains(Heard, clip => clip.StartsWith("moto_hit"));
    }

    public void Dispose() => _run.Dispose();
}
