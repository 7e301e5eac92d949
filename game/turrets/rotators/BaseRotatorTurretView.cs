namespace Game.Entity;

/// <summary>Lets rotators follow the target while the turret aims and attacks, and sends them to rest afterwards.</summary>
public abstract class BaseRotatorTurretView : GeneralTurretView
{
    private BaseTurretRotator[] _rotators = [];

    public override void OnInitializing()
    {
        _rotators = GetRotators();

        foreach (var rotator in _rotators)
            rotator.Init(Model.GeneralData.Rotation);
    }

    public override void OnSubscribeEvents()
    {
        Model.OnTargetRotationStart += OnTargetRotationStart;
        Model.OnTargetRotation += OnTargetRotation;
        Model.OnTargetRotationStop += RotateToDefault;
        Model.OnReloadStart += OnReloadStart;
    }

    /// <summary>In the order in which they turn: a head before the barrels that it carries.</summary>
    protected abstract BaseTurretRotator[] GetRotators();

    protected virtual Vector3 PointOf(IEnemyDamageable target) => target.AimTransform().Position;

    protected virtual void OnReloadStart() { }

    protected void RotateToDefault()
    {
        foreach (var rotator in _rotators)
            rotator.RotateToDefault();
    }

    private void OnTargetRotationStart()
    {
        foreach (var rotator in _rotators)
            rotator.KillDefaultRotation();
    }

    private void OnTargetRotation()
    {
        if (Model.Target is not { } target)
            return;

        var rotation = Model.GeneralData.Rotation;
        var point = PointOf(target) + rotation.TargetOffset;

        foreach (var rotator in _rotators)
            rotator.RotateTo(point, rotation.Speed);
    }
}
