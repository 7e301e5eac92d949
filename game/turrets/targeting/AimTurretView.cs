namespace Game.Entity;

/// <summary>Confirms the aim when the target is the first enemy in the line of fire. Walls don't count.</summary>
public sealed class AimTurretView : GeneralTurretView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    public override void OnSubscribeEvents() => Model.OnTargetAim += OnTargetAim;

    private void OnTargetAim()
    {
        if (Model.IsTargetCatched
            && _aimPoint.Cast(Model.GeneralData.Overlap.TargetLayer, out var hit)
            && Model.IsTargetSame(hit.Object.Get<IEnemyDamageable>()))
        {
            Model.CallTargetAimedEvent();
        }
    }
}
