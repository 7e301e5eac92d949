/*
 * Carries out the scans that the states ask for through the model, and reports back through the
 * model's Call methods. Characters are sought in a sphere of Model.OverlapRadius, the vehicle by a
 * ray ahead, while the fence scan just turns the enemy. An answer is given within the request, so
 * a state can be switched before its own call returns. Both sphere scans use _near, so its content
 * counts only right after a query.
 */
namespace Game.Entity;

/// <summary>Looks for characters to chase, for the vehicle ahead, and for the fence to climb.</summary>
public sealed class OverlapEnemyView : GeneralEnemyView
{
    private const float SightLength = 3;
    private const float FenceRadius = 1;

    private readonly List<Collider> _near = new(16);
    /// <summary>
    /// Made at the first scan and kept, so that repeated scans create no new delegate.
    /// </summary>
    private Predicate<Collider>? _mayChase;

    private static EnemyConfig Settings => GameConfig.Instance.Enemy;

    public override void OnSubscribeEvents()
    {
        Model.OnCharacterOverlap += OnCharacterOverlap;
        Model.OnCharacterWaveOverlap += OnCharacterWaveOverlap;
        Model.OnObstacleOverlap += OnObstacleOverlap;
        Model.OnNearFenceOverlap += OnNearFenceOverlap;
    }

    private void OnCharacterOverlap()
    {
        // Without a target it looks for one. With one it only checks him, so a nearer character
        // does not draw the enemy away.
        if (Model.Target is not { } target)
            OnCharacterWaveOverlap();
        else if (!target.IsAlive() || !IsInSight(target.GetPosition()))
            Model.CallCharacterLostEvent();
    }

    private void OnCharacterWaveOverlap()
    {
        World.Physics.OverlapSphere(Transform.Position + Model.EnemyData.Offset, Model.OverlapRadius, Settings.Overlap.Layer, _near);

        if (_near.NearestTo(Transform.Position, _mayChase ??= MayChase)?.Get<IDamagableCharacter>() is { } character)
            Model.CallCharacterCatchedEvent(character);
    }

    // One who touches the sphere only with his edge would be caught and lost again in every other frame.
    private bool MayChase(Collider near) =>
        near.Get<IDamagableCharacter>() is { IsHauntingEnemiesMax: false } character && IsInSight(character.GetPosition());

    /// <summary>
    /// Height is left out and the border counts as in sight: with a radius of 5, a character 3 to
    /// the side and 4 ahead is at exactly 5 and is seen.
    /// </summary>
    private bool IsInSight(Vector3 place) => Vector3.Distance(place.Flat(), Transform.Position.Flat()) <= Model.OverlapRadius;

    private void OnObstacleOverlap()
    {
        var eyes = Transform.Position + Settings.Predictor.Offset;
        var sight = Settings.TargetDetermination.DeterminationLayer;

        // A hit on something that is no obstacle is treated like no hit: nothing is reported, and
        // the enemy walks on.
        if (!World.Physics.Ray(eyes, Transform.Forward, SightLength, sight, out var hit) || hit.Object.Get<IObstacle>() is not { } obstacle)
            return;

        if (obstacle.IsFreePlaceExist())
            Model.CallTargetDeterminatedEvent(obstacle);
        else
            Model.CallNullTargetDeterminatedEvent(obstacle);
    }

    private void OnNearFenceOverlap()
    {
        World.Physics.OverlapSphere(Transform.Position, FenceRadius, Settings.Predictor.FencePredictionLayer, _near);

        if (_near.NearestTo(Transform.Position) is not { } nearest)
            return;

        var towards = (nearest.NearestPoint(Transform.Position) - Transform.Position).Flat();

        // An enemy that stands on the nearest point has no direction to turn to, so it keeps its
        // rotation.
        if (!towards.IsNear(Vector3.Zero))
            Transform.Rotation = Maths.LookRotation(towards);
    }
}
