using Engine;
using Game.Core;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Content;

public sealed class GameSoundTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    private IEnumerable<string> Heard
    {
        get
        {
            var sources = new List<AudioSource>();
            _run.World.Objects.FindAll(sources);
            return sources.Where(source => source.IsHeard).Select(source => source.Clip!.Name).Order();
        }
    }

    [Fact]
    public void The_tune_changes_with_the_calls_of_a_wave()
    {
        Assert.Equal(["birds", "day"], Heard);

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        Assert.Equal(["crickets", "defence", "wave_start"], Heard);

        GameRun.Raise(new LevelEvents.OnLoseEnter());
        Assert.Equal(["crickets", "day", "lost"], Heard);

        GameRun.Raise(new LevelEvents.OnReviveComplete());
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(0));
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        Assert.Equal(["birds", "day", "wave_won"], Heard);
    }

    [Fact]
    public void A_screen_that_stops_the_game_brings_its_own_tune()
    {
        var screen = _run.Find<SoundHandler>();
        _run.World.Time.Hold(screen);
        _run.Step();
        Assert.Equal(["birds", "menu"], Heard);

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
        GameRun.Raise(new TurretEvents.OnTurretBuilded(1));
        GameRun.Raise(new TaskEvents.Progression.OnComplete());
        Assert.Equal(["birds", "claim", "day", "task_done"], Heard);

        var motorbike = _run.Find<MotorbikeController>();
        _run.Run(seconds: 2);

        for (var blows = 0; blows < 100 && !Heard.Contains("moto_alarm"); blows++)
            motorbike.ApplyDamage(10, isCharacter: false);

        Assert.Contains("moto_alarm", Heard);
        Assert.Contains(Heard, clip => clip.StartsWith("moto_hit"));
    }

    public void Dispose() => _run.Dispose();
}
