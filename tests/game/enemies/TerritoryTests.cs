/*
 * Tests what a territory does around its waves: whom it spawns and withdraws, how its fences break
 * and return, and when the start tile shows. The tests fetch territory 0 from the container and
 * call it directly, or raise the game's events, then look at the active objects in the scene.
 * Dispose also checks that the run has logged no errors, so a test can fail there after its own
 * checks have passed.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Config;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Tests.Core;
using Activator = Game.Entity.Activator;

namespace Tests.Enemies;

public sealed class TerritoryTests : IDisposable
{
    private readonly GameRun _run = GameRun.InFirstLevel(task: 4);

    /// <summary>
    /// Searches the scene afresh at every call and sees active enemies only. A test that needs the
    /// earlier ones has to keep the list before it spawns.
    /// </summary>
    private List<ZombieController> Waiting => [.. All<ZombieController>().Where(enemy => StateOf(enemy) is WaveAwaitEnemyView)];

    [Fact]
    public void The_first_enemies_of_a_wave_wait_out_of_reach_and_the_rest_follows_one_by_one()
    {
        var waiting = Waiting;
        Assert.Equal([-13, -8.5f, -4.5f, 5.5f, 10.5f], waiting.Select(enemy => enemy.GetPosition().X).Order());
        Assert.All(waiting, enemy => Assert.Equal(_run.World.Layers["AwaitEnemy"], enemy.Object.Layer));

        Assert.True(_run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        Assert.True(territory.GetEnemyWaveBy(1).LevelData.TryGetWaveAt(0, out var wave));
        var (all, atOnce) = (wave.EnemyBundle.Sum(bundle => bundle.Count), waiting.Count);
        territory.Spawn(wave);

        // Spawned holds the whole wave from the start, including those that are not active yet.
        Assert.Equal(all, territory.Spawned.Count);
        Assert.Empty(Waiting);
        _run.Run(wave.DelayPerUnit * 1.5f);
        // After one and a half delays two more have come, one at once and one after the first
        // delay: 5 waiting enemies make 7 active ones.
        Assert.Equal(atOnce + 2, territory.Spawned.Count(enemy => enemy.IsActivateAndEnabled()));

        // Calling for the next wave now must not add anybody to the list.
        territory.SpawnNextWave(wave);
        Assert.Equal(all, territory.Spawned.Count);
    }

    [Fact]
    public void No_more_enemies_come_while_the_most_are_alive()
    {
        Assert.True(_run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        var most = territory.GetEnemyWaveBy(0).MostEnemies;

        // Four more than allowed. With a limit of 20, all 24 would be due within 2.4 seconds, so
        // after 15 seconds it is the limit that holds them back.
        territory.Spawn(new EnemyWave([new EnemyBundle(most + 4, _run.World.Assets.Get<EnemyData>("zombie"))], DelayPerUnit: 0.1f, DelayBeforeNext: 0));
        _run.Run(seconds: 15);

        Assert.Equal(most, territory.Spawned.Count(enemy => enemy.IsActivateAndEnabled()));
    }

    /// <summary>
    /// The saved pair names the wave that comes next. Territory 0 has three waves, so (1, 1) leaves
    /// 3 + 1 = 4 beaten, and (3, 0) leaves all nine.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "wave_1 wave_2 wave_3 wave_4")]
    [InlineData(0, 2, "wave_1 wave_2")]
    [InlineData(3, 0, "wave_1 wave_2 wave_3 wave_4 wave_5 wave_6 wave_7 wave_8 wave_9")]
    public void Only_what_lies_behind_the_player_counts_as_beaten(int territory, int wave, string beaten)
    {
        TerritorySaveHandler.Save(territory, wave);
        var answers = new List<string>();

        for (var i = 1; i <= 9; i++)
        {
            var asked = _run.World.Assets.Get<WaveSequenceData>($"wave_{i}");
            // The check answers through the callback, and a wave that is not beaten adds nothing
            // to the list.
            GameRun.Raise(new TaskEvents.Progression.OnWaveCompleteCheck(asked, isBeaten => answers.AddRange(isBeaten ? [asked.Name] : [])));
        }

        Assert.Equal(beaten, string.Join(' ', answers));
    }

    [Fact]
    public void Who_has_found_another_post_stays_when_the_wave_is_withdrawn()
    {
        Assert.True(_run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        // The territory still lists this zombie after it was removed and sent elsewhere.
        // Withdrawing by the list alone would take it from its new post.
        var reused = territory.Spawned[0];
        reused.ImmediatelyRemove();
        reused.Activate();
        reused.ZoneIdle(new Vector3(0, 0, 30));

        territory.RestoreSpawned();

        Assert.True(reused.IsActivateAndEnabled());
        // The others were still waiting and are gone.
        Assert.Empty(Waiting);
    }

    [Fact]
    public void Fences_break_from_wave_to_wave_and_come_back_when_the_last_one_is_lost()
    {
        var fence = All<FenceController>().Single(fence => fence.Object.Name == "North 3");
        var planks = fence.Object.GetInChildren<ModelRenderer>()!;
        Assert.True(_run.Get<TerritoryContainer>().TryGetTerritoryBy(0, out var territory));
        Assert.Equal("fence", planks.Model!.Name);

        territory.DestructFence(1);
        Assert.Equal("fence_damaged", planks.Model.Name);
        Assert.True(IsBlocked(fence));

        // A ruin lets enemies through, while a damaged fence still blocks them.
        territory.DestructFence(2);
        Assert.Equal("fence_ruin", planks.Model.Name);
        Assert.False(IsBlocked(fence));

        // Lost while it sinks, and once more after it is gone.
        foreach (var seconds in new[] { 3, 10 })
        {
            territory.DestructFence(2);
            _run.Run(seconds);
            // After 3 seconds the ruin is still sinking and active; after 10 it has been switched
            // off. Restoring has to work from both.
            Assert.Equal(seconds < 5, fence.Object.IsActive);

            territory.RestoredFences(2);
            _run.Run(5);
            // It returns as it was before the last wave, damaged rather than whole, and back at
            // ground level.
            Assert.Equal(("fence_damaged", 0, true), (planks.Model.Name, fence.Transform.Position.Y, fence.Object.IsActive));
            Assert.True(IsBlocked(fence));
        }
    }

    [Fact]
    public void The_tile_shows_once_there_is_something_to_defend()
    {
        var tile = _run.Find<Activator>().Object;
        var buttons = GameRun.Hear<UIEvents.OnStartButtonDeactivate>();
        Assert.False(tile.IsActive);

        // Positioning moves and turns the tile but does not show it. Facing along X means a turn
        // of 90 degrees, while the face on it keeps its own direction.
        GameRun.Raise(new TerritoryEvents.OnTilePositioning(new Vector3(13, 0, 2), Vector3.UnitX));
        Assert.False(tile.IsActive);
        Assert.Equal(90, tile.Transform.WorldAngles.Y, 0.1f);
        Assert.Equal(0, tile.Find("Face")!.Transform.WorldAngles.Y, 0.1f);

        GameRun.Raise(new TerritoryEvents.OnTileActivate());
        Assert.True(tile.IsActive);
        GameRun.Raise(new TerritoryEvents.OnTileDeactivate());
        Assert.Equal((false, 1), (tile.IsActive, buttons.Count));

        // Not while the message of a victory shows.
        GameRun.Raise(new UIEvents.OnWaveCompletedMessageShow(0));
        // The tile comes by itself between 4 and 6 seconds after the message.
        _run.Run(4);
        Assert.False(tile.IsActive);
        _run.Run(2);
        Assert.True(tile.IsActive);
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private static BaseState StateOf(ZombieController enemy) => enemy.Get<StateSwitcherEnemyView>()!.CurrentState!;

    /// <summary>
    /// Probes one unit above the foot of the fence, on the layer that enemies use to foresee
    /// fences, so the answer matches what they would notice.
    /// </summary>
    private bool IsBlocked(FenceController fence) =>
        _run.World.Physics.Touches(fence.Transform.Position + Vector3.UnitY, 0.3f, GameConfig.Instance.Enemy.Predictor.FencePredictionLayer);

    /// <summary>
    /// Leaves out inactive objects, on which the counts in these tests rely.
    /// </summary>
    private List<T> All<T>() where T : class
    {
        var found = new List<T>();
        _run.World.Objects.FindAll(found, includeInactive: false);
        return found;
    }
}
