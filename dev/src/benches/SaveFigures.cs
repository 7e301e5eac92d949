/*
 * Times the saving and loading of a large game and counts the bytes that saving allocates. Most
 * figures go through With, which builds a world on a temporary folder, fills and saves the store,
 * hands it to the measurement and cleans up. The two write figures index the sorted times that
 * TimeWrites returns, and each runs its own rounds. WriteLate takes its data from a LateSave
 * instead, and does its own setup.
 */
using System.Diagnostics;

namespace Dev.Benches;

/// <summary>The save of a player who has cleared the whole yard. Each blow and each paid log writes it.</summary>
public static class SaveFigures
{
    private const int Saves = 1000;

    /// <summary>
    /// Index 500 of 1000 ascending times, which is the upper of the two middle ones.
    /// </summary>
    [Figure("save-write", "ms")]
    public static double Write() => TimeWrites()[Saves / 2];

    /// <summary>
    /// Index 990 of the ascending times, so just the nine slowest saves of the round come after it.
    /// </summary>
    [Figure("save-write-p99", "ms")]
    public static double WriteSlowly() => TimeWrites()[Saves * 99 / 100];

    /// <summary>The tree that a journey has at its last task.</summary>
    [Figure("save-write-last-task", "ms")]
    public static double WriteLate()
    {
        // Declared before the world and therefore disposed after it: the folder is deleted once
        // the world is gone.
        using var save = new LateSave(LateSave.LastTask);
        using var world = new World(new WorldOptions { Data = save.Files });
        GameStatics.Start(world);
        var store = new SaveLoadSystemBinaryFIle(world);
        store.Initialize();
        return Measure.Milliseconds(store.Save);
    }

    [Figure("save-garbage", "bytes")]
    public static double WriteGarbage() => With(store => Measure.Garbage(store.Save));

    [Figure("save-raid-write", "ms")]
    public static double WriteRaid() => With(store => Measure.Milliseconds(store.SaveRaids));

    [Figure("save-raid-garbage", "bytes")]
    public static double WriteRaidGarbage() => With(store => Measure.Garbage(store.SaveRaids));

    /// <summary>Loads the saves of home and raid.</summary>
    [Figure("save-load", "ms")]
    public static double Load() => With(store => Measure.Milliseconds(store.Initialize));

    /// <summary>Other programs use the disk as well, so the quietest of some rounds counts.</summary>
    private static double[] TimeWrites() => With(store => Enumerable.Range(0, 6).Select(_ => TimeRound(store)).MinBy(times => times[Saves * 99 / 100])!);

    private static double[] TimeRound(ISaveLoadSystem store)
    {
        var times = new double[Saves];

        for (var i = 0; i < Saves; i++)
        {
            var start = Stopwatch.GetTimestamp();
            store.Save();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        // The callers pick a percentile by its index, so the times must be in ascending order
        // before they leave.
        Array.Sort(times);
        return times;
    }

    /// <summary>
    /// The store's world and folder are gone when this returns, so the delegate must hand back a
    /// finished result, not a lazy query that still needs the store.
    /// </summary>
    private static T With<T>(Func<ISaveLoadSystem, T> use)
    {
        var path = Path.Combine(Path.GetTempPath(), $"bench-{Guid.NewGuid():N}");
        var world = new World(new WorldOptions { Data = new DataFolder(path) });

        try
        {
            GameStatics.Start(world);
            var store = new SaveLoadSystemBinaryFIle(world);
            store.Initialize();
            PlayLong(store);
            // Both saves are on the disk before the measurement begins, so that Load has something
            // to read.
            store.Save();
            store.SaveRaids();
            return use(store);
        }
        finally
        {
            GameStatics.Reset();
            world.Dispose();
            Directory.Delete(path, recursive: true);
        }
    }

    private static void PlayLong(ISaveLoadSystem store)
    {
        Clear(store.Data.Lootables, 820);
        Clear(store.RaidData.Lootables, 16);

        foreach (var (places, count) in new[] { (store.Data.PickUp.IDs, 41), (store.Data.Observers.IDs, 6), (store.RaidData.PickUp.IDs, 8) })
            places.UnionWith(Enumerable.Range(1, count).Select(id => (uint)id));

        for (var id = 1; id <= 7; id++)
        {
            store.Data.Resources.SaveResources[id] = id * 100;
            store.Data.Turret.turretSaveUnits.Add(new(id, TurretProgressType.Complete, 600, [new(1, 0), new(2, 0), new(3, 0)]));
            store.Data.Repairable.RepairableProgression[(uint)id] = [new(1, 5), new(2, 8)];
            store.Data.Craft.craftSaveUnits.Add(new(id, CraftProgressType.Upgrade, 60, 10));
            store.Data.Shelter.spendResources.Add(new(id, 20));
            store.Data.Purchases.AddSoldGemProposition($"gems_offer_{id}");
        }

        for (var level = 1; level <= 40; level++)
            store.Data.CharacterLevelSaveData.AddPerkSaveBundle(new(level, level * 10));
    }

    /// <summary>
    /// Fills a run of consecutive ids from 101 on: a count of 820 gives 101 to 920, and 16 gives
    /// 101 to 116.
    /// </summary>
    private static void Clear(LootablesData lootables, uint count)
    {
        for (var id = 101u; id < 101 + count; id++)
            lootables.SavedLootables[id] = new(id, 0);
    }
}
