namespace Game.Entity;

/// <summary>The mortar: one shell at the largest group, then a reload.</summary>
public sealed class BallisticTurretController : BaseTurretController<BallisticTurretModel, BallisticTurretView>
{
    /// <summary>Watches a target for a moment, and then answers with the place where a lobbed projectile would meet it.</summary>
    /// <param name="transform">The turret. No answer comes once it is gone, or once the target is.</param>
    /// <param name="bulletDurationPerDistanceUnit">Seconds of flight for each metre.</param>
    /// <param name="aditionalTime">Seconds from the landing to the effect.</param>
    /// <param name="recordTime">Real seconds for which the target is watched.</param>
    public static void CalculatePrediction(
        Transform transform, Transform targetTransform, float bulletDurationPerDistanceUnit, Action<Vector3>? callback, float aditionalTime, float recordTime)
    {
        var lead = transform.Object.Get<TargetLead>() ?? transform.Object.Add<TargetLead>();
        lead.Ask(targetTransform, bulletDurationPerDistanceUnit, callback, aditionalTime, recordTime);
    }
}

public abstract class BallisticTurretView : TurretView<BallisticTurretModel>;
