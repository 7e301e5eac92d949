/*
 * Checks how the scene's PoolProvider answers requests for bullets and enemies on the event bus. A
 * request carries a callback, and the provider calls it before CallEvent returns, so the tests can
 * read the answer on the next line. The bare yard is enough for this, as it has a provider of its
 * own.
 */
using Game.Entity;
using Game.Events;
using Game.Pool;

namespace Tests.Core;

public sealed class PoolProviderTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();

    [Fact]
    public void Bullets_are_lent_within_the_request_and_rest_once_they_are_back()
    {
        Assert.IsType<BallisticBulletController>(TakeBullet(BulletType.Ballistic));
        var missile = Assert.IsType<MissileBulletController>(TakeBullet(BulletType.Missile));
        // Switched on by hand, as a shooter would do, so that the return has something to switch
        // off.
        missile.Object.SetActive(true);

        GameRun.Raise(new PoolEvents.Ammo.OnBulletReturn(BulletType.Missile, missile));

        Assert.False(missile.Object.IsSwitchedOn);
    }

    [Fact]
    public void Both_ways_to_ask_for_an_enemy_lead_to_the_same_pool()
    {
        IWaveSpawner? first = null, second = null;
        GameRun.Raise(new PoolEvents.Enemy.OnEnemyRequest(EnemyType.QuickZombie, enemy => first = enemy));
        GameRun.Raise(new PoolEvents.Enemy.OnEnemySimpleRequest(EnemyType.QuickZombie, enemy => second = enemy));

        var (one, other) = (Assert.IsType<ZombieController>(first), Assert.IsType<ZombieController>(second));
        Assert.NotSame(one, other);
        // The common parent stands for the common pool. That the two differ shows that the first
        // was still lent out at the second request.
        Assert.Same(one.Transform.Parent, other.Transform.Parent);
    }

    [Fact]
    public void A_provider_that_is_switched_off_answers_nobody()
    {
        var provider = _run.Find<PoolProvider>();
        provider.Enabled = false;
        Assert.Null(TakeBullet(BulletType.Weapon));

        provider.Enabled = true;
        var answers = 0;
        // Counts the answers instead of taking the bullet: if switching on again subscribed twice,
        // this would be 2.
        GameRun.Raise(new PoolEvents.Ammo.OnBulletRequest(BulletType.Weapon, _ => answers++));
        Assert.Equal(1, answers);
    }

    public void Dispose() => _run.Dispose();

    private static IBulletSpawnable? TakeBullet(BulletType type)
    {
        // Stays null if nobody answers during the call, which is how a test sees that the provider
        // is off.
        IBulletSpawnable? taken = null;
        GameRun.Raise(new PoolEvents.Ammo.OnBulletRequest(type, bullet => taken = bullet));
        return taken;
    }
}
