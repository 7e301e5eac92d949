/*
 * Tests how zombies on their path turn to the player, strike him and let go of him again. The
 * player is moved by setting his position, and the next frame lets the zombies react, which is
 * read from their state names. SendInto returns only when its zombies are in PathFollowing, so
 * each hunt starts from there. The player keeps count of his hunters, and tests that end a hunt
 * check that the room, or the place at the motorbike, is free again.
 */
using System.Numerics;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Enemies;

public sealed class HuntTests : IDisposable
{
    private readonly Battlefield _field = new();

    [Fact]
    public void Only_so_many_hunt_the_player_and_they_strike_until_he_is_gone()
    {
        var zombies = _field.SendInto(new Vector3(0, 0, 11), 5);
        _field.Character.Transform.Position = new Vector3(0, 0, 7);
        _field.Run.Step();
        // All five are near enough, but only three may hunt him at a time.
        Assert.Equal(3, zombies.Count(zombie => zombie.State == "CharacterFollow"));

        var player = _field.Character.Get<StateSwitcherCharacterView>()!.Model;
        var health = player.CurrentHealth;
        _field.Run.Until(() => player.CurrentHealth < health);

        _field.Character.Transform.Position = new Vector3(-14, 0, -11);
        _field.Run.Run(3);
        // The prefix covers both CharacterFollow and CharacterAttack. The count of hunters has to
        // fall as well, or nobody could hunt him later on.
        Assert.DoesNotContain(zombies, zombie => zombie.State.StartsWith("Character"));
        Assert.False(_field.Character.IsHauntingEnemiesMax);
    }

    [Fact]
    public void Who_comes_near_draws_them_away_from_the_motorbike()
    {
        var zombie = _field.SendInto(new Vector3(0, 0, 6), "quick_zombie");
        _field.Run.Until(() => zombie.State == "TargetAttack");

        _field.Character.Transform.Position = zombie.Position + new Vector3(0, 0, 4);
        _field.Run.Step();
        Assert.Equal("CharacterFollow", zombie.State);
        // It gives up its place in the same frame in which it turns to the player, so that others
        // can take it.
        Assert.DoesNotContain(_field.Places, place => place.IsBusy);

        _field.Character.Transform.Position = new Vector3(-14, 0, -11);
        _field.Run.Until(() => zombie.State == "TargetAttack");
        Assert.Single(_field.Places, place => place.IsBusy);
    }

    [Fact]
    public void One_who_stands_just_out_of_sight_is_not_caught_only_to_be_lost_again()
    {
        var zombie = _field.SendInto(new Vector3(0, 0, 11));

        for (var frame = 0; frame < 10; frame++)
        {
            // The zombie walks on, so the player is put 0.15 beyond its radius before each frame.
            // Checking every one of the ten frames reveals a zombie that catches him in one and
            // loses him in the next.
            _field.Character.Transform.Position = zombie.Position + new Vector3(zombie.Model.OverlapRadius + 0.15f, 0, 0);
            _field.Run.Step();
            Assert.NotEqual("CharacterFollow", zombie.State);
        }
    }

    [Fact]
    public void A_blow_at_somebody_who_has_stepped_away_does_nothing()
    {
        var zombie = _field.SendInto(Battlefield.InTheYard);
        var player = _field.Character.Get<StateSwitcherCharacterView>()!.Model;
        var health = player.CurrentHealth;
        _field.Character.Transform.Position = zombie.Position + new Vector3(0, 0, -0.7f);
        _field.Run.Until(() => zombie.State == "CharacterAttack");

        // The blow is dealt by raising the event by hand, with no frame in between in which the
        // zombie could move or change its state. It misses at 1.6 and hits at 1.4, so its reach
        // ends between the two. Health was read before the attack began, so exactly one blow may
        // count in the end.
        _field.Character.Transform.Position = zombie.Position + new Vector3(0, 0, -1.6f);
        zombie.Model.CallTargetAttackedEvent();
        Assert.Equal(health, player.CurrentHealth);

        _field.Character.Transform.Position = zombie.Position + new Vector3(0, 0, -1.4f);
        zombie.Model.CallTargetAttackedEvent();
        Assert.Equal(health - zombie.Model.EnemyData.Damage, player.CurrentHealth);
    }

    [Fact]
    public void Who_gets_up_again_has_a_moment_before_the_crowd_is_back()
    {
        var zombies = _field.SendInto(new Vector3(0, 0, 11), 5);
        var player = _field.Character.Get<StateSwitcherCharacterView>()!.Model;
        _field.Character.Transform.Position = new Vector3(0, 0, 10);
        _field.Run.Until(() => player.CurrentHealth < player.MaxHealth);
        _field.Character.ApplyDamage(1000, isCharacter: false);

        GameRun.Raise(new LevelEvents.OnRestart(IsReviev: true));
        _field.Run.Run(3);

        // Full health after three seconds means that nobody has struck him since he got up. The
        // check below makes sure that there are still living zombies who could have.
        Assert.Equal(player.MaxHealth, player.CurrentHealth);
        Assert.Contains(zombies, zombie => !zombie.Model.IsDead);
    }

    [Fact]
    public void Hunters_who_were_removed_make_room_for_others()
    {
        var zombies = _field.SendInto(new Vector3(0, 0, 11), 3);
        _field.Character.Transform.Position = new Vector3(0, 0, 8);
        _field.Run.Step();
        Assert.True(_field.Character.IsHauntingEnemiesMax);

        // Its room is free at once, without a frame. The enemies taken afterwards come from a
        // pool: they are called one by one until the same controller turns up again, and First
        // throws if 99 calls don't bring it back.
        zombies[0].Controller.ImmediatelyRemove();
        Assert.False(_field.Character.IsHauntingEnemiesMax);

        // Even as somebody else it doesn't hunt him yet.
        Assert.Same(zombies[0].Controller, Enumerable.Range(0, 99).Select(_ => _field.Take().Controller).First(next => next == zombies[0].Controller));
        Assert.False(_field.Character.IsHauntingEnemiesMax);
    }

    [Theory]
    [InlineData("CharacterFollow")]
    [InlineData("CharacterAttack")]
    public void A_released_hunter_forgets_its_prey_and_walks_its_path(string state)
    {
        var zombie = _field.SendInto(Battlefield.InTheYard, "tough_zombie");
        _field.Character.Transform.Position = zombie.Position + new Vector3(3, 0, 0);
        _field.Run.Until(() => zombie.State == state);

        // Still near, but no longer to be noticed, like a companion that has fallen.
        _field.Character.Object.Layer = _field.World.Layers["Default"];
        // The target has to be gone right after the call. The wait below relies on the zombie
        // being back in PathFollowing by then: in any other state it would end at once, and the
        // check for TargetFollow would fail.
        zombie.Controller.AttackRelease();
        Assert.Null(zombie.Model.Target);

        _field.Run.Until(() => zombie.State != "PathFollowing");
        Assert.Equal("TargetFollow", zombie.State);
        // The yard point is about 12 from the middle, so a target within 6 shows that it walked
        // its path first and didn't make for the motorbike from where it was released.
        Assert.InRange(Vector3.Distance(zombie.Position, zombie.Model.Target!.GetPosition()), 0, 6);
    }

    [Fact]
    public void A_frozen_zombie_keeps_its_way_however_long_it_stands()
    {
        var zombie = _field.SendInto(Battlefield.InTheYard);
        var waypoint = zombie.Agent.Destination;

        zombie.Controller.StartSlowDownEffect(0, EffectFX.Freeze);
        _field.Run.Run(20);
        zombie.Controller.StopSlowDownEffect(EffectFX.Freeze);
        _field.Run.Step();

        // Standing still for 20 seconds must not look like being stuck or having arrived: the
        // zombie still heads for the very same waypoint.
        Assert.Equal(("PathFollowing", waypoint), (zombie.State, zombie.Agent.Destination));
        Assert.DoesNotContain(_field.Places, place => place.IsBusy);
    }

    public void Dispose() => _field.Dispose();
}
