namespace Game.Entity;

/// <summary>Lobs a mine to where the target will be when it bursts. The throw is dropped if the target is lost before.</summary>
public sealed class AttackWaterMinesLauncherView : WaterMinesLauncherTurretView
{
    private const float ArcSteepness = 0.5f;

    [Authored, FillsItself] private readonly FirePoint _firePoint = null!;

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack() => CallLater(Model.Data.WaterMinesLauncher.DelayAfterAttack, () => this.PredictTarget(Throw));

    private void Throw(Vector3 predicted)
    {
        if (Model.Target is not { } target)
            return;

        var landingHeight = target.GetPosition().Y + Model.Data.WaterMinesLauncher.MinesYOffset;
        _firePoint.Load(Model.Projectile, Model.Damage).Fire(Arc.Towards(_firePoint.GetWorldPosition, predicted, ArcSteepness, landingHeight));
        Model.CallAttackedEvent();
    }
}
