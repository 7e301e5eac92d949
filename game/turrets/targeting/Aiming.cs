namespace Game.Entity;

/// <summary>Where turrets aim, and what their line of fire meets.</summary>
public static class Aiming
{
    /// <summary>The point of the body to aim at, or the feet of an enemy that marks none.</summary>
    public static Transform AimTransform(this IEnemyDamageable enemy) => enemy.GetTargetPoint()?.GetTransform() ?? enemy.GetTransform();

    /// <summary>The first collider straight ahead of an aim point.</summary>
    public static bool Cast(this AimPoint from, LayerMask layers, out RayHit hit, float length = float.PositiveInfinity) =>
        from.World.Physics.Ray(from.GetWorldPosition, from.GetForwardDirection, length, layers, out hit);

    /// <summary>The target is on a line, also if other enemies stand before it.</summary>
    /// <param name="hits">The caller's list, so that the question leaves no garbage.</param>
    public static bool IsTargetOnLine(this GeneralTurretView view, Vector3 origin, Vector3 direction, List<RayHit> hits)
    {
        view.World.Physics.RayAll(origin, direction, float.PositiveInfinity, view.Model.GeneralData.Overlap.TargetLayer, hits);

        foreach (var hit in hits)
        {
            if (view.Model.IsTargetSame(hit.Object.Get<IEnemyDamageable>()))
                return true;
        }

        return false;
    }
}
