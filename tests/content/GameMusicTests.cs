/*
 * Follows which clips sound in the first level while wave and level events are raised. Each check
 * compares the names of all heard clips with a full list, so one clip too many fails just like a
 * missing one. The events build on each other: the loss comes during the defence, and the revival
 * before its end.
 */
using Engine;
using Game.Events;
using Tests.Core;

namespace Tests.Content;

public sealed class GameMusicTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel();

    private IEnumerable<string> Heard
    {
        get
        {
            var sources = new List<AudioSource>();
            _run.World.Objects.FindAll(sources);
            // Sorted by name, so the expected lists have to be alphabetical.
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
        Assert.Equal(["crickets", "lost", "menu"], Heard);

        GameRun.Raise(new LevelEvents.OnReviveComplete());
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(0));
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        Assert.Equal(["birds", "day", "wave_won"], Heard);
    }

    public void Dispose() => _run.Dispose();
}
