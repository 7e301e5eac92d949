/*
 * Follows enemies from the moment they appear until they attack the motorbike, wait for room, or
 * stand guard. Send lets one rise as part of a wave, and SendInto also waits until it walks its
 * path, while enemies from Take have to be placed with SetAt before a test chooses how they spawn.
 * Progress is read as state and layer names, and Dispose fails a test whose run has recorded
 * errors.
 */
using System.Numerics;
using Game.Events;
using Tests.Core;

namespace Tests.Enemies;

public sealed class InvasionTests : IDisposable
{
    private readonly Battlefield _field = new();

    [Theory]
    [InlineData("zombie")]
    [InlineData("quick_zombie")]
    [InlineData("huge_zombie")]
    public void An_enemy_crawls_out_of_the_ground_climbs_the_fence_and_attacks_the_motorbike(string kind)
    {
        var zombie = _field.Send(Battlefield.BehindTheFence, kind);
        // Send has spawned it already, so the story begins with its first state, before any frame.
        List<(string State, string Layer)> story = [(zombie.State, zombie.Layer)];
        var landing = Vector3.Zero;

        // The limit of 3600 frames ends the loop for an enemy that gets stuck. The comparison
        // below then shows how far it came.
        for (var i = 0; i < 60 * 60 && zombie.State != "TargetAttack"; i++)
        {
            _field.Run.Step();

            if (zombie.State == story[^1].State)
                continue;

            story.Add((zombie.State, zombie.Layer));
            // Only changes of state get here, so this is where the enemy stands in its first frame
            // behind the fence.
            landing = zombie.State == "PathFollowing" ? zombie.Position : landing;
        }

        // The layer changes only when the enemy is over the fence. Until then it isn't on "Enemy",
        // the layer on which Defender looks for targets.
        Assert.Equal(
            [("Appear", "AwaitEnemy"), ("FenceMotion", "AwaitEnemy"), ("FenceClimb", "AwaitEnemy"), ("PathFollowing", "Enemy"), ("TargetFollow", "Enemy"), ("TargetAttack", "Enemy")],
            story);
        // It started at X 5.5 and Z 18, so it has crossed the fence nearly straight and not been
        // put down somewhere in the yard.
        Assert.InRange(landing.Z, 13.2f, 14.6f);
        Assert.InRange(landing.X, 5, 6);
        Assert.Single(_field.Places, place => place.IsBusy);
        Assert.True(zombie.Model.Distance <= zombie.Model.EnemyData.AttackDistance);
    }

    [Fact]
    public void Who_looks_away_from_the_fence_follows_the_path()
    {
        // Waves face -Z, towards the fence. This one faces the other way, so it skips both fence
        // states and is on the "Enemy" layer at once.
        var zombie = _field.Send(new Vector3(0, 0, 22), direction: Vector3.UnitZ);
        _field.Run.Until(() => zombie.State != "Appear");

        Assert.Equal(("PathFollowing", "Enemy"), (zombie.State, zombie.Layer));
    }

    [Fact]
    public void Each_has_a_place_at_the_motorbike_and_the_rest_waits_for_room()
    {
        var zombies = _field.SendInto(new Vector3(0, 0, 7), 8, "quick_zombie");
        _field.Run.Until(() => zombies.Count(zombie => zombie.State == "TargetAttack") == 6);
        _field.Run.Run(2);
        var places = zombies.Select(zombie => zombie.Model.AttackPlace).ToList();

        // OfType drops the nulls of those without a place, and Distinct would reveal two enemies
        // sharing one. Of the eight, six have a place of their own and two wait.
        Assert.Equal((6, 2), (places.OfType<object>().Distinct().Count(), zombies.Count(zombie => zombie.State == "Await")));

        // The dead one has to give up its place, or neither of the two waiting could move up.
        zombies.Find(zombie => zombie.State == "TargetAttack")!.Shoot(1000);
        _field.Run.Until(() => zombies.Count(zombie => zombie.State == "TargetAttack") == 6);
        Assert.All(_field.Places, place => Assert.True(place.IsBusy));
    }

    [Fact]
    public void Pushed_off_its_place_an_enemy_returns_to_it_even_if_all_are_taken()
    {
        var zombies = _field.SendInto(new Vector3(0, 0, 7), 6, "quick_zombie");
        _field.Run.Until(() => zombies.TrueForAll(zombie => zombie.State == "TargetAttack"));

        // Pushes it 2.5 straight outwards from the middle of the yard. With six enemies on six
        // places there is no other to go to, so it gets back only if its own is kept for it.
        zombies[0].Controller.Transform.Position += Vector3.Normalize(zombies[0].Position) * 2.5f;
        _field.Run.Step();
        Assert.Equal("TargetFollow", zombies[0].State);

        _field.Run.Until(() => zombies[0].State == "TargetAttack");
    }

    [Fact]
    public void Waiting_enemies_come_with_the_next_wave()
    {
        var zombie = _field.Take();
        zombie.Controller.SetAt(Battlefield.BehindTheFence, -Vector3.UnitZ);
        zombie.Controller.WaveAwaitSpawn();
        _field.Run.Run(3);
        Assert.Equal(("WaveAwait", "AwaitEnemy"), (zombie.State, zombie.Layer));
        var asleep = zombie.Controller.Object.Find("Asleep")!;
        Assert.True(asleep.IsActive);

        GameRun.Raise(new TerritoryEvents.OnTerritoryAttack());

        // No frame runs after the event, so its listeners must have woken the enemy and hidden the
        // "Asleep" object by the time Raise returns.
        Assert.Equal(("FenceMotion", false), (zombie.State, asleep.IsActive));
    }

    [Fact]
    public void Guards_stay_at_their_place_and_come_back_to_it()
    {
        var post = new Vector3(3, 0, 9);
        var guard = _field.Take();
        guard.Controller.SetAt(post + new Vector3(2, 0, 0), Vector3.UnitZ);
        guard.Controller.ZoneAppear(post);
        _field.Run.Until(() => guard.State == "IdleZone");
        Assert.True(Vector3.Distance(post, guard.Position) < 1);

        _field.Character.Transform.Position = post + new Vector3(0, 0, -4);
        _field.Run.Step();
        // Guards hunt in a state of their own, which leads back to their post and not to the path
        // of the waves.
        Assert.Equal("CharacterFollowZone", guard.State);

        _field.Character.Transform.Position = new Vector3(-14, 0, -11);
        _field.Run.Step();
        _field.Run.Until(() => guard.State == "IdleZone");
        Assert.True(Vector3.Distance(post, guard.Position) < 1);
    }

    public void Dispose() => _field.Dispose();
}
