namespace Game.Entity;

/// <summary>Confirms the aim of an <see cref="ILeadingTurret"/> when it faces the place where its target will be.</summary>
public sealed class AimGasLauncherView : GeneralTurretView
{
    private const float ToleranceDegrees = 5;

    [Authored, FillsItself] private readonly HorizontalTurretRotator _rotator = null!;

    public override void OnSubscribeEvents()
    {
        Action<Vector3> onPredicted = OnPredicted;
        Model.OnTargetAim += () => this.PredictTarget(onPredicted);
    }

    private void OnPredicted(Vector3 point)
    {
        if (Maths.AngleBetween(_rotator.Transform.Forward, (point - _rotator.Transform.Position).Flat()) < ToleranceDegrees)
            Model.CallTargetAimedEvent();
    }
}
