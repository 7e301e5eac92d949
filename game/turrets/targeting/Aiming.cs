namespace Game.Entity;

/// <summary>Where turrets aim, and what their line of fire meets.</summary>
public static class Aiming
{
    /// <summary>The point of the body to aim at, or the feet of an enemy that marks none.</summary>
    public static Transform AimTransform(this IEnemyDamageable enemy) => enemy.GetTargetPoint()?.GetTransform() ?? enemy.GetTransform();

    /// <summary>The first collider straight ahead of an aim point.</summary>
    public static bool Cast(this AimPoint from, LayerMask layers, out RayHit hit, float length = float.PositiveInfinity) =>
        from.World.Physics.Ray(from.GetWorldPosition, from.GetForwardDirection, length, layers, out hit);
}
