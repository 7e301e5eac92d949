/*
 * Adds the values for lobbing mines to the shared turret blocks, with separate delays after and
 * between attacks.
 */
namespace Game.Data;

public sealed class WaterMinesLauncherTurretData : GeneralTurretData
{
    [Authored] public WaterMinesLauncherTurretBlock WaterMinesLauncher { get; private set; }

    /// <param name="MinesYOffset">Lifts the point where the mine lands.</param>
    public record struct WaterMinesLauncherTurretBlock(
        BallisticMinesBulletController BulletPrefab, float DelayAfterAttack, float DelayBetweenAttack, float MinesYOffset);
}
