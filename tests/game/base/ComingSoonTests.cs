/*
 * Checks two signs of the first level that show only while the player stands near them. Each test
 * starts its own game, moves objects by setting their positions and runs the game for a tenth of a
 * second, so that the change is noticed before the sign is read.
 */
using System.Numerics;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Base;

public sealed class ComingSoonTests
{
    [Fact]
    public void The_sign_at_the_pier_is_only_for_the_player()
    {
        using var run = GameRun.InFirstLevel();
        var pier = run.World.Objects.Current.Roots.Single(root => root.Name == "Pier");
        var (sign, zone) = (pier.Find("Sign")!, pier.Transform.Position);
        var home = run.Get<CharacterController>().GetPosition();
        // The straw man stays in the zone to the end, so he may neither turn the sign on nor keep
        // it on once the player has left.
        var stranger = run.World.Objects.Copy(run.World.Templates.Get("range/straw_man"));
        stranger.Transform.Position = zone;
        run.Run(0.1f);
        Assert.False(sign.IsActive);

        run.Get<CharacterController>().Transform.Position = zone + Vector3.UnitX;
        run.Run(0.1f);
        Assert.True(sign.IsActive);

        run.Get<CharacterController>().Transform.Position = home;
        run.Run(0.1f);
        Assert.False(sign.IsActive);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_sleeping_enemy_tells_who_stands_before_it_what_it_waits_for()
    {
        using var run = GameRun.InFirstLevel();
        var enemies = new List<ZombieController>();
        run.World.Objects.FindAll(enemies);
        // Picks an enemy that is still waiting for the wave, as only such a one is asleep.
        var sleeper = enemies.First(enemy => enemy.Get<StateSwitcherEnemyView>()!.CurrentState is WaveAwaitEnemyView).Object;
        var sign = sleeper.Find("Asleep/Sign")!;
        Assert.False(sign.IsActive);

        run.Get<CharacterController>().Transform.Position = sleeper.Transform.Position - Vector3.UnitZ;
        run.Run(0.1f);
        Assert.True(sign.IsActive);

        GameRun.Raise(new UIEvents.OnStartButton());
        run.Run(0.1f);
        // The player has not moved, so it is the start of the wave that takes away the sign and
        // all of Asleep with it.
        Assert.False(sign.IsActive || sleeper.Find("Asleep")!.IsActive);
    }
}
