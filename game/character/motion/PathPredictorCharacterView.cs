namespace Game.Entity;

/// <summary>Knows whether something stands in the character's way.</summary>
public sealed class PathPredictorCharacterView : CharacterView
{
    private Vector3 _way;

    public override void OnSubscribeEvents()
    {
        Model.IsPathFree = IsPathFree;
        Model.OnRotateTo += OnRotateTo;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.IsPathFree = null;
        Model.OnRotateTo -= OnRotateTo;
    }

    // He turns with the next physics step, but the question is whether he may go where he is about to turn.
    private void OnRotateTo(Vector3 direction, float pressForce) => _way = direction;

    private bool IsPathFree()
    {
        var settings = GameConfig.Instance.Character.PathPredictor;
        var origin = Transform.Position + new Vector3(0, settings.HeightOffset, 0);
        var way = _way == Vector3.Zero ? Transform.Forward : _way;

        return !World.Physics.Ray(origin, way, settings.Distance, settings.Layers, out var hit, triggers: false)
            || MathF.Abs(hit.Point.X - origin.X) > settings.RotationCoef;
    }
}
