/*
 * Fires pooled bullets along the z axis of a Range and checks whom they hit, where they stop and
 * when they are free for the next shot.
 */
using System.Numerics;
using Engine;
using Game.Entity.Guns;

namespace Tests.Character;

public sealed class BulletTests : IDisposable
{
    private readonly Range _range = new();

    [Fact]
    public void A_bullet_hurts_and_pushes_only_the_first_whom_it_meets()
    {
        var (near, far) = (_range.Put(0, 4), _range.Put(0, 5));
        var bullet = Fire();

        _range.Run(0.9f);
        Assert.Equal((1, 5, 5), (near.Hits, near.Damage, near.CharacterDamage));
        Assert.Equal(Vector3.UnitZ, near.LastPush);
        Assert.Equal(0, far.Hits);

        // Its life counts from the shot, and then it waits for the next one.
        Assert.True(bullet.Object.IsActive);
        // Now 1.1 seconds after the shot; at 0.9 the bullet was still active.
        _range.Run(0.2f);
        Assert.False(bullet.Object.IsActive);
        Assert.Same(bullet, Fire());
    }

    [Fact]
    public void A_bullet_stops_at_obstacles_and_harms_nobody_once_it_has_landed()
    {
        var wall = new SceneObject(_range.World);
        wall.Transform.Position = new Vector3(0, 0, 3);
        wall.Add(new BoxCollider { Size = new Vector3(2, 4, 0.2f) });
        _range.World.Objects.Place(wall);
        var behind = _range.Put(0, 4);
        Fire();
        _range.Run(0.5f);
        Assert.Equal(0, behind.Hits);

        // Clears the way, so that the next bullet flies to its end.
        wall.DestroyNow();
        behind.Object.DestroyNow();
        var bullet = Fire();
        _range.Run(0.7f);
        Assert.Equal(18, bullet.Transform.Position.Z, 0.001);
        // Put where the bullet lies, 0.7 seconds after its shot. It stays active until at least
        // 0.9, so a landed bullet that still hit would be noticed.
        var late = _range.Put(0, 18);
        _range.Run(0.2f);
        Assert.Equal(0, late.Hits);
    }

    public void Dispose() => _range.Dispose();

    private SimpleBulletController Fire()
    {
        var template = _range.World.Templates.Get<SimpleBulletController>("projectiles/gun_bullet");
        // The pool may hand back a used bullet, so the damage is set again before each shot.
        var bullet = _range.World.Pools.Take(template, new Vector3(0, 1, 0), Quaternion.Identity);
        bullet.SetCharacterDamage(5);
        bullet.Fire();
        return bullet;
    }
}
