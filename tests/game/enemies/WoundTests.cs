/*
 * Hurts a single zombie in different ways and checks damage figures, flames, slow-downs, pushes
 * and death. Target puts it into the yard and notes its damage figures in _numbers; then a test
 * acts on the controller and lets simulated time pass. Many checks depend on the moment, so the
 * lengths of the runs are chosen to fall between two expected events.
 */
using System.Numerics;
using Engine;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Enemies;

public sealed class WoundTests : IDisposable
{
    private readonly Battlefield _field = new();
    private readonly List<int> _numbers = [];

    /// <summary>
    /// Halves go to the even number: 10 x 1.25 = 12.5 becomes 12, and 10 x 1.35 = 13.5 becomes 14.
    /// With isCharacter the boost is ignored and 10 stays 10.
    /// </summary>
    [Theory]
    [InlineData(10, 1.25f, false, 12)]
    [InlineData(10, 1.35f, false, 14)]
    [InlineData(10, 1.35f, true, 10)]
    public void Only_the_first_boost_counts_and_never_for_guns_in_a_hand(int damage, float boost, bool isCharacter, int taken)
    {
        var zombie = Target();
        var healths = new List<(int Max, int Left)>();
        zombie.Model.OnHealthUpdate += (max, left) => healths.Add((max, left));
        zombie.Controller.GetBoost().Add(new DamageReceiveBoost(boost));
        // Would make 90 of 10 if it counted.
        zombie.Controller.GetBoost().Add(new DamageReceiveBoost(9));

        zombie.Controller.ApplyDamage(damage, isCharacter);

        Assert.Equal([taken], _numbers);
        var full = zombie.Model.EnemyData.Health;
        Assert.Equal([(full, full - taken)], healths);
    }

    /// <summary>
    /// The number of bites is the duration divided by the period, with halves going to the even
    /// number: 2.5 gives 2 and 3.5 gives 4. A period of 0 gives none.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 3)]
    [InlineData(2.5f, 1, 2)]
    [InlineData(3.5f, 1, 4)]
    [InlineData(0.4f, 1, 0)]
    [InlineData(3, 0, 0)]
    public void Flames_bite_once_a_period(float seconds, float period, int bites)
    {
        var zombie = Target();
        var flames = Hear(zombie);

        zombie.Controller.BurningEffect(seconds, period, 5);
        // The first bite comes after a full period, not at once.
        Assert.Empty(_numbers);
        _field.Run.Run(5);

        Assert.Equal(Enumerable.Repeat(5, bites), _numbers);
        // Flames too short to bite, as with 0.4 seconds, still start and stop visibly. With a
        // period of 0 they never start.
        Assert.Equal(period > 0 ? ["start Burn", "stop Burn"] : [], flames);
    }

    [Fact]
    public void New_flames_replace_the_old_ones_and_death_puts_them_out()
    {
        var zombie = Target();
        var flames = Hear(zombie);
        // Two such bites and the 5 from before are enough to kill, even if the health is odd and
        // the half is rounded down.
        var half = zombie.Model.EnemyData.Health / 2;
        zombie.Controller.BurningEffect(3, 1, 5);
        _field.Run.Run(1.5f);
        zombie.Controller.BurningEffect(9, 1, half);
        // Now at 2.4 seconds. The old flames would have bitten again at 2.0, and the new ones are
        // due at 2.5.
        _field.Run.Run(0.9f);
        Assert.Equal([5], _numbers);

        // Covers the bites at 2.5 and 3.5 seconds; the second one kills.
        _field.Run.Run(1.5f);

        Assert.Equal([5, half, half], _numbers);
        // Replacing flames starts the effect again without stopping it in between.
        Assert.Equal(["start Burn", "start Burn", "stop Burn", "stop All"], flames);
    }

    [Fact]
    public void Of_all_that_slows_it_down_the_last_counts_and_hits_only_when_nothing_does()
    {
        var zombie = Target();
        zombie.Controller.StartSlowDownEffect(1, 0.5f, EffectFX.Freeze);
        // This one has no duration and lasts until it is stopped.
        zombie.Controller.StartSlowDownEffect(0.2f, EffectFX.Freeze);
        zombie.Controller.ApplyDamage(1, false);
        // Longer than the first slow-down, whose end must not lift the second.
        _field.Run.Run(2);
        Assert.Equal(0.2f, Pace(zombie), 0.001f);

        zombie.Controller.StopSlowDownEffect(EffectFX.None);
        Assert.Equal(1, Pace(zombie), 0.001f);

        // Two hits in a row: it catches itself once, after the second.
        var recoveries = 0;
        zombie.Model.OnDamagedOver += () => recoveries++;
        zombie.Controller.ApplyDamage(1, false);
        // Less than one recovery takes, so the second hit starts the wait again. It is still
        // slowed 0.2 seconds after that hit and has recovered at 0.4.
        _field.Run.Run(0.2f);
        zombie.Controller.ApplyDamage(1, false);
        _field.Run.Run(0.2f);
        Assert.Equal((0.5f, 0), (Pace(zombie), recoveries));
        _field.Run.Run(0.2f);
        Assert.Equal((1, 1), (Pace(zombie), recoveries));
    }

    [Fact]
    public void Frozen_to_a_standstill_it_walks_on_afterwards()
    {
        var zombie = Target();
        zombie.Controller.StartSlowDownEffect(1, 0, EffectFX.Freeze);
        _field.Run.Run(0.5f);
        // Noted while it is frozen; it must not have moved 0.4 seconds later.
        var place = zombie.Position;
        _field.Run.Run(0.4f);
        Assert.Equal(place, zombie.Position);
        // The freeze must not stop the animation itself.
        Assert.Equal(1, zombie.Controller.Object.GetInChildren<Animator>()!.Speed);

        // The freeze ends after 1 second, which leaves about 0.9 seconds of walking.
        _field.Run.Run(1);
        Assert.True(Vector3.Distance(place, zombie.Position) > 0.3f);
    }

    [Fact]
    public void It_flinches_at_every_hit_whatever_it_was_doing_at_the_last_ones()
    {
        var zombie = Target();
        var animator = zombie.Controller.Object.GetInChildren<Animator>()!;
        zombie.Controller.ApplyDamage(1, false);
        _field.Run.Run(0.1f);
        // Brings the player close while the zombie still flinches, so that it changes its state in
        // the middle of it.
        _field.Character.Transform.Position = zombie.Position + new Vector3(0, 0, 4);
        _field.Run.Step();
        Assert.Equal("CharacterFollow", zombie.State);

        zombie.Controller.ApplyDamage(1, false);
        _field.Run.Run(0.35f);
        zombie.Controller.ApplyDamage(1, false);
        _field.Run.Run(0.1f);

        // The third hit has to show in full although the first flinch was cut short.
        Assert.Equal(1, animator.GetWeight(layer: 1));
    }

    /// <summary>
    /// Sideways goes before ahead: (1, 1) counts as right. A blow without direction counts as left.
    /// </summary>
    [Theory]
    [InlineData(0, 1, PushDirection.Forward)]
    [InlineData(0, -3, PushDirection.Backward)]
    [InlineData(1, 1, PushDirection.Right)]
    [InlineData(-1, 1, PushDirection.Left)]
    [InlineData(0, 0, PushDirection.Left)]
    public void A_blow_pushes_to_the_side_that_the_enemy_sees(float right, float ahead, PushDirection side)
    {
        var zombie = Target();
        PushDirection? pushed = null;
        zombie.Model.OnPush += direction => pushed = direction;
        // Without rotation, X is the zombie's right and Z is ahead of it.
        zombie.Controller.Transform.Rotation = Quaternion.Identity;

        zombie.Controller.Push(new Vector3(right, 0, ahead));

        Assert.Equal(side, pushed);
    }

    [Fact]
    public void The_pellets_of_one_shot_push_only_once()
    {
        var zombie = Target();
        var body = zombie.Controller.Get<Body>()!;

        for (var i = 0; i < 6; i++)
            zombie.Controller.SinglePushToDirection(new Vector3(0, 0, 3));

        // The speed of one push, not the 18 of six.
        Assert.Equal(3, body.Velocity.Length(), 0.001f);
        _field.Run.Run(0.15f);
        zombie.Controller.SinglePushToDirection(new Vector3(0, 0, 3));
        // After 0.15 seconds a push counts again and adds to what is left of the first.
        Assert.True(body.Velocity.Length() > 3);
    }

    [Fact]
    public void A_dead_enemy_is_counted_once_leaves_its_loot_and_goes_home()
    {
        var kills = GameRun.Hear<WaveEvents.OnEnemyKilled>();
        var loot = GameRun.Hear<ResourceEvents.OnParticleRequest>();
        var zombie = Target();
        List<string> diary = [];
        zombie.Model.OnHealthOver += () => diary.Add("health over");
        zombie.Model.OnDead += () => diary.Add("dead");
        zombie.Model.OnDeadForward += () => diary.Add("forward");
        zombie.Model.OnDeadBackward += () => diary.Add("backward");
        zombie.Controller.OnEnemyKilled += killed => diary.Add(killed == zombie.Controller ? "killed" : "?");

        zombie.Shoot(1000);
        // Hits a dead enemy: it must bring no second kill and no second number.
        zombie.Shoot(1000);
        _field.Run.Run(1);
        // The body is sinking into the ground; a second later it is switched off.
        Assert.True(zombie.Position.Y < -0.01f);
        _field.Run.Run(1);

        // Fixes the order too: the kill is reported first and the end of the health last.
        Assert.Equal(["killed", "dead", "forward", "health over"], diary);
        Assert.Equal([1000], _numbers);
        Assert.Equal([zombie.Controller], kills.Select(kill => kill.Spawned));
        Assert.Equal(zombie.Model.EnemyData.Resources, loot.Select(piece => piece.ResourcesCapacity));
        Assert.False(zombie.Controller.IsActivateAndEnabled());
    }

    [Fact]
    public void An_enemy_with_a_wall_before_it_falls_on_its_back()
    {
        var zombie = Target();
        var wall = new SceneObject(_field.World) { Layer = _field.World.Layers["Fence"] };
        wall.Add(new BoxCollider { Size = new Vector3(4, 2, 0.2f) });
        // Stands 1.2 units before the zombie. The wall is 2 high, so raising its centre by 1 puts
        // its foot on the ground.
        wall.Transform.Position = zombie.Position + (zombie.Controller.Transform.Forward * 1.2f) + Vector3.UnitY;
        wall.Transform.Rotation = zombie.Controller.Transform.Rotation;
        _field.World.Objects.Place(wall);
        var hasFallenBack = false;
        zombie.Model.OnDeadBackward += () => hasFallenBack = true;

        zombie.Controller.ApplyDamage(1000, false);

        Assert.True(hasFallenBack);
    }

    public void Dispose() => _field.Dispose();

    /// <summary>
    /// The share of its normal speed, 1 when nothing slows it. It is measured against running or
    /// walking, whichever applies, so a change of gait does not look like a slow-down.
    /// </summary>
    private static float Pace(Subject zombie) =>
        zombie.Agent.MaxSpeed / (zombie.Model.IsRunning ? zombie.Model.EnemyData.RunningSpeed : zombie.Model.EnemyData.WalkingSpeed);

    /// <summary>
    /// Has to be called before the effects begin, as earlier ones are not in the list.
    /// </summary>
    private static List<string> Hear(Subject zombie)
    {
        var heard = new List<string>();
        zombie.Model.OnStartEffectFX += effect => heard.Add($"start {effect}");
        zombie.Model.OnStopEffectFX += effect => heard.Add($"stop {effect}");
        return heard;
    }

    private Subject Target()
    {
        var zombie = _field.SendInto(Battlefield.InTheYard);
        // Zombies of the same test would share this list.
        zombie.Model.OnDamageVisualize += _numbers.Add;
        return zombie;
    }
}
