/*
 * Adds the rocket's prefab and the delay between attacks to the shared blocks.
 */
namespace Game.Data;

public sealed class RocketLauncherTurretData : GeneralTurretData
{
    [Authored] public RocketLauncherTurretBlock RocketLauncher { get; private set; }

    public record struct RocketLauncherTurretBlock(ForwardBulletController BulletPrefab, float DelayBetweenAttack);
}
