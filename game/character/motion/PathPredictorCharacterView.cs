namespace Game.Entity;

/// <summary>Knows whether something stands in the character's way.</summary>
public sealed class PathPredictorCharacterView : CharacterView
{
    /// <summary>Metres to the side that he looks for the end of a thing, and from one look to the next.</summary>
    private const float FurthestLook = 0.9f, NextLook = 0.15f;

    /// <summary>What he slides past, such as posts and benches. He wants to stop at the things that he breaks.</summary>
    [Authored] private readonly LayerMask _passed;

    private Vector3 _way;

    public override void OnSubscribeEvents()
    {
        Model.IsPathFree = IsPathFree;
        Model.WayPast = WayPast;
        Model.OnRotateTo += OnRotateTo;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.IsPathFree = null;
        Model.WayPast = null;
        Model.OnRotateTo -= OnRotateTo;
    }

    // He turns with the next physics step, but the question is whether he may go where he is about to turn.
    private void OnRotateTo(Vector3 direction, float pressForce) => _way = direction;

    private bool IsPathFree()
    {
        var rotationCoef = GameConfig.Instance.Character.PathPredictor.RotationCoef;
        return !Look(Vector3.Zero, out var hit) || MathF.Abs(hit.Point.X - Transform.Position.X) > rotationCoef;
    }

    /// <summary>To the side on which the thing ends sooner.</summary>
    private Vector3? WayPast()
    {
        if (!Look(Vector3.Zero, out var hit) || !_passed.Contains(hit.Collider.Object.Layer))
            return null;

        var right = new Vector3(_way.Z, 0, -_way.X);

        for (var aside = NextLook; aside <= FurthestLook; aside += NextLook)
        {
            if (!Look(right * aside, out _))
                return right;

            if (!Look(right * -aside, out _))
                return -right;
        }

        return null;
    }

    /// <summary>Whether something stands ahead of him, or of a place beside him.</summary>
    private bool Look(Vector3 aside, out RayHit hit)
    {
        var settings = GameConfig.Instance.Character.PathPredictor;
        var origin = Transform.Position + aside + new Vector3(0, settings.HeightOffset, 0);
        return World.Physics.Ray(origin, _way == Vector3.Zero ? Transform.Forward : _way, settings.Distance, settings.Layers, out hit, triggers: false);
    }
}
