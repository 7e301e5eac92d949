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
        World.Physics.RayAll(origin, _rotator.Transform.Forward, float.PositiveInfinity, Model.GeneralData.Overlap.TargetLayer, _hits);

        // The shell flies over the enemies in front. If they blocked the aim, a standing crowd would silence the mortar for good.
        foreach (var hit in _hits)
        {
            if (!Model.IsTargetSame(hit.Object.Get<IEnemyDamageable>()))
                continue;

            Model.CallTargetAimedEvent();
            return;
        }
    }
}
