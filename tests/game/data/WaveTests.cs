/*
 * Checks what the game reads out of its wave and loot data: how many enemies come and of which
 * type, where the waves end, and which look fits a level of health. Waves are built in code by a
 * helper that takes one array of bundles for each. The tree and the crate come from the assets of
 * a TestWorld.
 */
using Game.Data;
using Game.Entity;

namespace Tests.Data;

public sealed class WaveTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Enemies_are_counted_by_type_in_the_order_in_which_they_come()
    {
        var (green, grey, quick) = (new EnemyData(), new EnemyData(), new EnemyData { Type = EnemyType.QuickZombie });
        var wave = Wave([new(2, quick), new(3, green)], [new(0, green), new(2, grey), new(4, green)]);

        Assert.Equal(11, wave.GeneralWaveCapacity);
        // Green and grey are two records of the same type and form one group: 3 + 0 + 2 + 4 = 9,
        // next to the 2 quick ones.
        Assert.Equal([("quick_zombie", 2), ("zombie", 9)], wave.GetEnemiesWaveInf().Select(group => (group.Data.Name, group.Count)));
    }

    [Fact]
    public void After_the_last_wave_there_is_an_empty_one()
    {
        var wave = Wave([new EnemyBundle(1, new EnemyData())]);

        Assert.True(wave.TryGetWaveAt(0, out var first));
        Assert.Equal(1, first.EnemyBundle[0].Count);
        Assert.False(wave.TryGetWaveAt(1, out var none));
        Assert.Equal(default, none);
    }

    [Fact]
    public void The_look_of_something_broken_follows_its_health()
    {
        var tree = _world.World.Assets.Get<LootableData>("tree");

        // The look changes below 67 and again below 34; -1 would mean that none was found.
        Assert.Equal([0, 1, 1, 2, 2], new[] { 67, 66, 34, 33, 0 }.Select(health =>
            tree.DestructionSequence.TryGetDestructionLevel(health, out var found) ? found.Index : -1));
        Assert.Equal("tree_ruin", tree.DestructionSequence.GetLastLevel.LevelMesh.Name);
        Assert.Equal(["wood", "plastic"], _world.World.Assets.Get<LootableData>("crate").GetResources().Select(resource => resource.Name));
    }

    public void Dispose() => _world.Dispose();

    private static WaveSequenceData Wave(params EnemyBundle[][] waves)
    {
        var condition = new WaveCondition();
        condition.EnemyWaves.AddRange(waves.Select(bundles => new EnemyWave([.. bundles], 1, 1)));
        var wave = new WaveSequenceData();
        wave.Set(condition);
        return wave;
    }
}
