namespace Game.Entity;

/// <summary>Knows whether something stands in the character's way, and on which side he gets past it.</summary>
public sealed class PathPredictorCharacterView : CharacterView
{
    /// <summary>Metres to the side that he looks for the end of a thing, and from one look to the next. What ends farther away stops him.</summary>
    private const float FurthestLook = 0.9f, NextLook = 0.15f;

    /// <summary>Sine of the angle by which he may push away from the end that he slides to.</summary>
    private const float FurthestLean = 0.06f;

    /// <summary>What he gets past by walking sideways, such as posts and benches.</summary>
    [Authored] private readonly LayerMask _passed;

    /// <summary>What he gets past by walking along it, such as the fence beside an open gate.</summary>
    [Authored] private readonly LayerMask _fences;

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
        if (!Look(Vector3.Zero, out var hit))
            return null;

        var layer = hit.Collider.Object.Layer;
        var isFence = _fences.Contains(layer);

        if (!isFence && !_passed.Contains(layer))
            return null;

        // Beside him and as close to the fence he sees it too unless it has ended, however askew he meets it.
        var ahead = isFence ? -hit.Normal : _way;
        var right = new Vector3(ahead.Z, 0, -ahead.X);

        for (var aside = NextLook; aside <= FurthestLook; aside += NextLook)
        {
            if (IsWayPast(right, aside))
                return right;

            if (IsWayPast(-right, aside))
                return -right;
        }

        return null;
    }

    /// <summary>Whether the thing has ended so far to a side. Who pushes away from there would only tremble at the end of a fence.</summary>
    private bool IsWayPast(Vector3 side, float metres) => Vector3.Dot(side, _way) > -FurthestLean && !Look(side * metres, out _);

    /// <summary>Whether something stands ahead of him, or of a place beside him.</summary>
    private bool Look(Vector3 aside, out RayHit hit)
    {
        var settings = GameConfig.Instance.Character.PathPredictor;
        var origin = Transform.Position + aside + new Vector3(0, settings.HeightOffset, 0);
        return World.Physics.Ray(origin, _way == Vector3.Zero ? Transform.Forward : _way, settings.Distance, settings.Layers, out hit, triggers: false);
    }
}
