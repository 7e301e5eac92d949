using Game.Events;

namespace Dev.Benches;

/// <summary>The first level, with the survivor at the weapon workshop: its timer runs, and both skip buttons are up.</summary>
public static class StationFigures
{
    private const int TaskWithGems = 31;

    /// <summary>
    /// Of the frames in which the time on the panel stays as it is, in the median second: now and then the level decodes a
    /// sound for the first time.
    /// </summary>
    [Figure("station-panel-garbage", "bytes/frame")]
    public static double Garbage()
    {
        var wall = new ManualWall();
        using var world = GameSetup.Start("FirstLevel", static world => world.Objects.Find<BootSceneLoader>() is not null, wall: wall);
        StartUpgrade(world);

        var device = new NoUiDevice();
        var seconds = Enumerable.Range(0, 31).Select(_ => GarbageUntilTimeChanges(world, wall, device)).Order().ToList();
        return seconds[seconds.Count / 2];
    }

    private static double GarbageUntilTimeChanges(World world, ManualWall wall, IUiDevice device)
    {
        var gun = world.Services.Get<ISaveLoadSystem>().Data.Weapon;
        var (secondsLeft, start) = (gun.LeftDuration, GC.GetAllocatedBytesForCurrentThread());

        for (var frames = 0; ; frames++)
        {
            var bytes = GC.GetAllocatedBytesForCurrentThread() - start;
            wall.Pass(TimeSpan.FromSeconds(GameSetup.Frame));
            world.Step(GameSetup.Frame);
            world.Ui.Draw(device, 1920, 1080);

            if (gun.LeftDuration != secondsLeft)
                return (double)bytes / Math.Max(frames, 1);
        }
    }

    private static void StartUpgrade(World world)
    {
        var saved = world.Services.Get<ISaveLoadSystem>().Data;
        (saved.Task.TaskIndex, saved.Weapon.Level) = (TaskWithGems, 10);
        world.StepUntil(() => GameSetup.IsInGame(world));

        var workshop = world.Objects.Find<StateSwitcherWeaponWorkshopView>()!;
        world.Objects.Find<StateSwitcherCharacterView>()!.Model.CallSetToEvent(workshop.Object.Find("Zone")!.Transform.Position);
        world.StepUntil(() => workshop.Current == WorkshopType.Upgrade);
        EventHolder<UpgradeWeaponEvents.OnUpgradeApplyClick>.CallEvent(new());
    }
}
