namespace Game.Entity;

/// <summary>Turns an <see cref="ILeadingTurret"/> to the place where its target will be. It never returns to rest.</summary>
public sealed class RotationGasLauncherView : GeneralTurretView
{
    [Authored, FillsItself] private readonly HorizontalTurretRotator _horizontal = null!;

    public override void OnInitializing() => _horizontal.Init(Model.GeneralData.Rotation);

    public override void OnSubscribeEvents()
    {
        Action<Vector3> onPredicted = point => _horizontal.RotateTo(point, Model.GeneralData.Rotation.Speed);
        Model.OnTargetRotation += () => this.PredictTarget(onPredicted);
    }
}
