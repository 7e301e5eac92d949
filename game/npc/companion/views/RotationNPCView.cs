namespace Game.NPCs;

/// <summary>Turns a companion to his target and asks for an attack once he faces it; afterwards, back to how he stands guard.</summary>
public sealed class RotationNPCView(NPCModel model, NPCInspector inspector) : NPCView<NPCModel>(model)
{
    private readonly Transform _rotationBody = inspector.RotationPoint;
    private Tween _defaultRotation;

    protected override void OnSubscribeEvents()
    {
        Model.OnAimStart += OnAimStart;
        Model.OnAim += OnAim;
        Model.OnGuardPointSmooth += OnGuardPointSmooth;
    }

    protected override void OnUnsubscribeEvents()
    {
        Model.OnAimStart -= OnAimStart;
        Model.OnAim -= OnAim;
        Model.OnGuardPointSmooth -= OnGuardPointSmooth;
    }

    private void OnAimStart() => _defaultRotation.Kill();

    private void OnAim(Transform target)
    {
        if (Model.IsRotationLock)
            return;

        var look = Maths.LookRotation((target.Position - _rotationBody.Position).Direction());
        _rotationBody.Rotation = Maths.Blend(_rotationBody.Rotation, look, _rotationBody.Object.World.Time.Delta * inspector.RotationSpeed);

        // Yaws on the two sides of north count as far apart: he holds his fire until he has turned past it.
        if (MathF.Abs(_rotationBody.WorldAngles.Y - Angles.FromRotation(look).Y) < inspector.PossibleDifference)
            Model.CallAttackEvent(target);
    }

    private void OnGuardPointSmooth(float duration, Ease curve) =>
        _defaultRotation = _rotationBody.TweenRotation(Model.Preset.GuardPoint.Rotation, duration).Ease(curve);
}
