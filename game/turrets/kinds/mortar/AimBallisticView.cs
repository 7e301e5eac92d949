namespace Game.Entity;

/// <summary>Confirms the mortar's aim when its heading, seen from above, meets the target.</summary>
public sealed class AimBallisticView : GeneralTurretView
{
    [Authored, FillsItself] private readonly HorizontalTurretRotator _rotator = null!;

    private readonly List<RayHit> _hits = [];

    public override void OnSubscribeEvents() => Model.OnTargetAim += OnTargetAim;

    private void OnTargetAim()
    {
        if (Model.Target is not { } target)
            return;

        var origin = Transform.Position with { Y = target.AimTransform().Position.Y };

        // The shell flies over the enemies in front. If they blocked the aim, a standing crowd would silence the mortar for good.
        if (this.IsTargetOnLine(origin, _rotator.Transform.Forward, _hits))
            Model.CallTargetAimedEvent();
    }
}
