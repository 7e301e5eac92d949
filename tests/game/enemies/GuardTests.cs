/*
 * Tests the guards of the regions: who is replaced, who stays dead in a later game, where they
 * stand, and how they leave their place and return to it. Tests of the level's own guards start a
 * first-level run and find groups by name under the "Guards" root, while those of a single guard
 * use a Battlefield and place it by hand. Members goes by the hierarchy and Near by distance, so
 * Near also counts enemies that belong to no group.
 */
using System.Numerics;
using Engine;
using Game.Data;
using Game.Entity;
using Tests.Core;

namespace Tests.Enemies;

public sealed class GuardTests
{
    [Fact]
    public void The_dead_of_a_group_stay_dead()
    {
        using var first = GameRun.InFirstLevel();
        Kill(Members(first, "Group 3")[1], Members(first, "Group 3")[3]);
        // The first game has to be closed before the second opens the same files. The using
        // disposes it once more at the end of the test, so Dispose has to bear a second call.
        first.Dispose();

        using var second = GameRun.InFirstLevel(first.Files);
        // The record counts from 0 and the names from 1: with members 1 and 3 killed, 0 and 2 are
        // left, which stand at "Place 1" and "Place 3".
        Assert.Equal(["Place 1", "Place 3"], Members(second, "Group 3").Select(guard => guard.Transform.Parent!.Object.Name));
        Assert.Equal("""{"_killedIndexes":[1,3]}""", second.World.Preferences.GetText("EnemyGroupSpawner_3"));

        // This text isn't JSON. The next game has to start all the same, with all four guards
        // alive and exactly one error, which names the key.
        second.World.Preferences.SetText("EnemyGroupSpawner_3", "no record");
        second.World.Preferences.Flush();
        second.Dispose();

        using var third = GameRun.InFirstLevel(first.Files);
        Assert.Equal(4, Members(third, "Group 3").Count);
        Assert.Contains("EnemyGroupSpawner_3", Assert.Single(third.Errors));
    }

    [Fact]
    public void Others_come_out_of_the_hole_for_those_who_fall()
    {
        using var run = GameRun.InFirstLevel();
        var group = Members(run, "Endless group");
        Assert.Equal(3, group.Count);
        Kill([.. group]);

        // One every 15 seconds.
        foreach (var (seconds, present) in new[] { (14f, 0), (2f, 1), (14f, 2), (15f, 3), (20f, 3) })
        {
            // The times add up to 14, 16, 30, 45 and 65 seconds after the deaths. The last 20
            // seconds bring nobody, because the group is complete again with three.
            run.Run(seconds);
            Assert.Equal(present, Near(run, "Endless group"));
        }
    }

    [Fact]
    public void Those_who_are_sent_once_are_not_replaced()
    {
        using var run = GameRun.InFirstLevel();
        var hole = run.World.Objects.Current.Roots.Single(root => root.Name == "Guards").Find("Pistol hole")!.Get<LocalSpawn>()!;

        hole.SingleSpawn();
        // The first is there before any frame has run, the second comes within 1.5 seconds.
        Assert.Equal(1, Near(run, "Pistol hole"));
        run.Run(1.5f);
        Assert.Equal(2, Near(run, "Pistol hole"));

        Kill([.. Members(run, "Pistol hole")]);
        run.Run(10);
        // Near doesn't ask whether a guard is alive, so 0 means both that the bodies are gone and
        // that nobody has come after them.
        Assert.Equal(0, Near(run, "Pistol hole"));
    }

    [Theory]
    [InlineData("FirstLevel")]
    [InlineData("Depot")]
    public void No_guard_has_its_place_inside_an_obstacle(string scene)
    {
        using var run = GameRun.InFirstLevel(scene: scene);
        run.Run(1);
        var guards = new List<ZombieController>();
        run.World.Objects.FindAll(guards);
        var places = guards.Select(guard => new Subject(guard)).Where(guard => guard.State == "IdleZone").Select(guard => guard.Model.ZonePoint).ToList();

        Assert.NotEmpty(places);
        // A place on walkable ground is its own nearest reachable point. One inside an obstacle
        // would be moved to the edge, farther than the 0.1 allowed here.
        Assert.All(places, place => Assert.InRange(Vector3.Distance(place, run.World.Navigation.NearestReachable(place, place)), 0, 0.1f));
    }

    [Fact]
    public void A_guard_that_cannot_get_to_its_place_stands_guard_beside_it()
    {
        using var field = new Battlefield();
        var guard = field.Take("huge_zombie");
        // The turret stands exactly where the guard is sent, so it can't ever arrive there.
        TurretStand.Place(field.World, new Vector3(6, 0, 6)).Build(field.World.Assets.Get<BaseTurretData>("boost"), level: 1);
        guard.Controller.SetAt(Battlefield.InTheYard, -Vector3.UnitZ);
        guard.Controller.ZoneAppear(new Vector3(6, 0, 6));

        field.Run.Until(() => guard.State == "IdleZone");
        // The lower bound shows that it really stopped short of its place, the upper one that it
        // didn't give up far away.
        Assert.InRange(Vector3.Distance(guard.Position, guard.Model.ZonePoint), guard.Model.EnemyData.EndDistance, 2);
    }

    [Fact]
    public void Who_is_shot_from_afar_goes_for_the_shooter_and_calms_down_at_his_place()
    {
        using var field = new Battlefield();
        var guard = field.Take("huge_zombie");
        guard.Controller.SetAt(Battlefield.InTheYard, -Vector3.UnitZ);
        guard.Controller.ZoneIdle(Battlefield.InTheYard);
        // At a distance of 9 the guard doesn't notice the player by itself. That has to be so
        // before the shot, or the chase below would prove nothing.
        field.Character.Transform.Position = Battlefield.InTheYard + new Vector3(9, 0, 0);
        field.Run.Run(1);
        Assert.Equal("IdleZone", guard.State);

        guard.Controller.ApplyDamage(1, isCharacter: true);
        field.Run.Run(1);
        Assert.Equal("CharacterFollowZone", guard.State);

        // Far enough away for the guard to lose him. When he is back at 9, it has to stay idle: a
        // shot widens its attention for one chase, not for good.
        field.Character.Transform.Position = Battlefield.InTheYard + new Vector3(40, 0, 0);
        field.Run.Until(() => guard.State == "IdleZone");
        field.Character.Transform.Position = Battlefield.InTheYard + new Vector3(9, 0, 0);
        field.Run.Run(1);
        Assert.Equal("IdleZone", guard.State);
    }

    /// <summary>Idle guards don't step aside.</summary>
    [Fact]
    public void Nobody_stands_where_waves_run_to_the_fence()
    {
        using var run = GameRun.InFirstLevel();
        var (places, guards) = (new List<SpawnPoint>(), new List<ZombieController>());
        run.World.Objects.FindAll(places);
        run.World.Objects.FindAll(guards);
        guards.RemoveAll(guard => guard.Get<StateSwitcherEnemyView>()!.CurrentState is not IdleZoneEnemyState);

        foreach (var place in places)
        {
            // Measured in the spawn point's own space, so the strip turns with it: 1.3 to either
            // side, from 1 behind it to 15 ahead. A guard 10 ahead and 1 aside is in the way, one
            // 2 aside isn't.
            Assert.DoesNotContain(guards, guard =>
                place.Transform.PointFromWorld(guard.GetPosition()) is { X: > -1.3f and < 1.3f, Z: > -1 and < 15 });
        }

        // Without any idle guards the loop above would pass without having checked anything.
        Assert.NotEmpty(guards);
    }

    private static void Kill(params ZombieController[] guards)
    {
        foreach (var guard in guards)
            guard.ApplyDamage(10000, isCharacter: false);
    }

    private static SceneObject Group(GameRun run, string name) => run.World.Objects.Current.Roots.Single(root => root.Name == "Guards").Find(name)!;

    /// <summary>
    /// Callers pick guards by index, so they rely on the order in which the hierarchy is searched.
    /// </summary>
    private static List<ZombieController> Members(GameRun run, string group)
    {
        var found = new List<ZombieController>();
        Group(run, group).GetAllInChildren(found);
        return found;
    }

    private static int Near(GameRun run, string group)
    {
        var found = new List<ZombieController>();
        run.World.Objects.FindAll(found);
        return found.Count(guard => Vector3.Distance(guard.GetPosition(), Group(run, group).Transform.Position) < 6);
    }
}
