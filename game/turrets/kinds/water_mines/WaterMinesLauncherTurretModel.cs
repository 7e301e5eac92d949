/*
 * Exposes the mine prefab and its fuse time, so that aiming can lead the target.
 */
namespace Game.Entity;

public sealed class WaterMinesLauncherTurretModel : TurretModel<WaterMinesLauncherTurretData>, ILeadingTurret
{
    public BallisticMinesBulletController Projectile => Data.WaterMinesLauncher.BulletPrefab;

    public float FuseSeconds => Projectile.ExplosionCooldown;
}
