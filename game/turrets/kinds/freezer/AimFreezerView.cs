namespace Game.Entity;

/// <summary>
/// Confirms the freezer's aim also when other enemies stand before its target. It keeps that target, so a standing crowd would
/// otherwise silence it.
/// </summary>
public sealed class AimFreezerView : GeneralTurretView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    private readonly List<RayHit> _hits = [];

    public override void OnSubscribeEvents() => Model.OnTargetAim += OnTargetAim;

    private void OnTargetAim()
    {
        if (Model.IsTargetCatched && this.IsTargetOnLine(_aimPoint.GetWorldPosition, _aimPoint.GetForwardDirection, _hits))
            Model.CallTargetAimedEvent();
    }
}
