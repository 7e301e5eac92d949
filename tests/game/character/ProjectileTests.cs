/*
 * Shoots single projectiles without a gun and checks whom they hurt and when they report their
 * end. Take fetches one from the pool at the muzzle and adds a listener that counts in _ended; the
 * test sets the damage, fires and lets the range run. Hits can come well before the end is told,
 * so the two are checked apart. Dispose also fails a test that logged an error.
 */
using System.Numerics;
using Engine;
using Game.Entity;

namespace Tests.Character;

public sealed class ProjectileTests : IDisposable
{
    private static readonly Vector3 Muzzle = new(0, 1, 0);

    private readonly Range _range = new();
    private int _ended;

    [Fact]
    public void A_bolt_hurts_the_first_enemy_and_tells_its_end_once_a_shot()
    {
        var (near, far) = (_range.Put(0, 4), _range.Put(0, 5));
        var bolt = Take<ForwardBulletController>("turret_bullet");
        bolt.SetCharacterDamage(9);
        // The later call wins: the man takes 5, and nothing is booked as the character's damage.
        bolt.SetDamage(5);
        bolt.Fire();

        _range.Run(0.3f);
        Assert.Equal((1, 5, 0), (near.Hits, near.Damage, near.CharacterDamage));
        Assert.Equal((0, 0), (far.Hits, _ended));
        _range.Run(0.4f);
        Assert.Equal(1, _ended);

        // The next one who shoots with it has not listened yet, and it misses: its end comes at once.
        near.Object.DestroyNow();
        far.Object.DestroyNow();
        // Adds 10 where the first listener added 1, to tell them apart. The total of 11 shows that
        // the old listener was dropped after its shot; had it stayed, the total would be 12.
        bolt.OnLifeTimeOverEvent += _ => _ended += 10;
        bolt.Transform.SetPose(Muzzle, Quaternion.Identity);
        bolt.Fire();
        _range.Run(0.5f);
        Assert.Equal(1, _ended);
        _range.Run(0.06f);
        Assert.Equal(11, _ended);
    }

    [Fact]
    public void A_projectile_that_goes_home_early_ends_nothing_and_hurts_nobody()
    {
        var man = _range.Put(0, 5);
        var mine = Take<BallisticMinesBulletController>("mine");
        mine.SetDamage(5);
        mine.Fire([Muzzle, new Vector3(0, 3, 2.5f), new Vector3(0, 0, 5)]);
        _range.Run(0.6f);
        Assert.Equal(5, mine.Transform.Position.Z, 0.01f);

        // The mine lies at its goal, but its blast is still to come. Going home has to cancel
        // that, and waking again must not bring it back.
        mine.Deactivate();
        mine.Activate();
        _range.Run(3);
        Assert.Equal((0, 0), (man.Hits, _ended));
    }

    [Theory]
    [InlineData("shell", 0)]
    [InlineData("mine", 0.6f)]
    public void An_arc_ends_in_a_blast_for_everybody_around(string template, float cooldown)
    {
        // The arc comes down at the first man. The second stands about 1.4 m away from there and
        // the third 4 m, outside the blast.
        StrawMan[] near = [_range.Put(6, 0), _range.Put(7, 1)];
        var far = _range.Put(10, 0);
        var shell = Take<BallisticBulletController>(template);
        shell.SetDamage(5);

        // Ten metres of way.
        shell.Fire([Vector3.Zero, new Vector3(3, 4, 0), new Vector3(6, 0, 0)]);
        // Two legs of 5 m each make the ten metres. The blast must fall between 0.05 s before and
        // 0.05 s after flight and cooldown are over.
        _range.Run((10 * shell.DurationPerDistanceUnit) + cooldown - 0.05f);
        Assert.All(near, man => Assert.Equal(0, man.Hits));

        _range.Run(0.1f);
        Assert.All(near, man => Assert.Equal((1, 0), (man.Hits, man.CharacterDamage)));
        Assert.Equal((0, 0), (far.Hits, _ended));

        _range.Run(1.1f);
        Assert.Equal(1, _ended);
    }

    [Fact]
    public void A_missile_follows_its_target_and_then_flies_to_where_the_dead_one_was()
    {
        var man = _range.Put(0, 12);
        var missile = Take<MissileBulletController>("missile");
        missile.SetDamage(5);
        missile.Fire(man.Transform);

        for (var i = 0; i < 60; i++)
        {
            // Sixty frames take him 2.4 m to the side of where he was when the missile was fired.
            man.Transform.Position += new Vector3(0.04f, 0, 0);
            _range.Run(TestWorld.Frame);
        }

        // The dead go home to their pool, and rise again anywhere.
        var grave = man.Transform.Position;
        man.Object.EndUse();
        man.Transform.Position = new Vector3(-50, 0, -50);
        // A second man marks the spot. He is hit only if the missile kept the last place and
        // didn't follow the reused object to its new one.
        var witness = _range.Put(grave.X, grave.Z);

        _range.Run(4);
        Assert.Equal((1, 1), (witness.Hits, _ended));
    }

    [Fact]
    public void No_missile_flies_for_ever_and_one_that_is_there_bursts_at_once()
    {
        var missile = Take<MissileBulletController>("missile");
        // A goal 500 m up is out of reach, so the end here comes from the missile's limited time.
        missile.Fire(new Vector3(0, 500, 0));
        _range.Run(9.5f);
        Assert.Equal(1, _ended);

        var man = _range.Put(0, 0);
        missile = Take<MissileBulletController>("missile");
        missile.SetDamage(5);
        missile.Fire(Muzzle + new Vector3(0, 0, 0.4f));
        _range.Run(TestWorld.Frame * 2);
        Assert.Equal(1, man.Hits);
    }

    public void Dispose()
    {
        Assert.Empty(_range.Errors);
        _range.Dispose();
    }

    /// <summary>
    /// The listener lasts for one shot only, so whoever fires the same projectile again has to add
    /// another.
    /// </summary>
    private T Take<T>(string template) where T : Component, IBulletSpawnable
    {
        var projectile = _range.World.Pools.Take(_range.World.Templates.Get<T>($"projectiles/{template}"), Muzzle, Quaternion.Identity);
        projectile.OnLifeTimeOverEvent += _ => _ended++;
        return projectile;
    }
}
