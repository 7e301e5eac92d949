/*
 * Checks the recoil of a preview's barrel: after two shots in quick succession, on a turned parent
 * and with the game's time held for the bullet, it must rest one shoot distance behind its place.
 */
using System.Numerics;
using Engine;
using Game.Config;
using Game.Entity;
using Tests.Core;

namespace Tests.Base;

public sealed class PreviewBulletTests
{
    [Fact]
    public void Each_shot_throws_it_straight_back_from_its_place_however_the_site_is_turned_and_while_the_game_stands_still()
    {
        using var run = GameRun.InBareYard();
        var (preview, part) = (new SceneObject(run.World, "Preview"), new SceneObject(run.World, "Barrel"));
        var bullet = part.Add<PreviewBullet>();
        part.Transform.SetParent(preview.Transform);
        part.Transform.LocalPosition = new Vector3(0, 1, 0.5f);
        preview.Transform.LocalAngles = new Vector3(0, 90, 0);
        run.World.Objects.Place(preview);
        run.World.Time.Hold(bullet);
        bullet.Init();

        bullet.Shoot();
        run.Step();
        bullet.Shoot();
        run.Run(seconds: 1);

        var distance = GameConfig.Instance.Turret.TurretAnimation.ShootDistance;
        // Turning the parent by 90 degrees brings the local z of 0.5 onto the world's x, so the
        // recoil is subtracted there. A second shot that started from the moved barrel would end
        // further back.
        Assert.Equal(0, Vector3.Distance(new Vector3(0.5f - distance, 1, 0), part.Transform.Position), 0.001f);
    }
}
