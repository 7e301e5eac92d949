namespace Game.Entity;

public static class LeadingTurrets
{
    /// <summary>Real seconds for which a target is watched.</summary>
    private const float RecordTime = 0.1f;

    /// <summary>Answers a moment later with the place to lob at. Without a target there is no answer.</summary>
    public static void PredictTarget<T>(this TurretView<T> view, Action<Vector3> callback) where T : BaseTurretModel
    {
        if (view.Model is { Target: { } target } and ILeadingTurret lob)
        {
            BallisticTurretController.CalculatePrediction(
                view.Transform, target.AimTransform(), lob.Projectile.DurationPerDistanceUnit, callback, lob.FuseSeconds, RecordTime);
        }
    }
}
