namespace Game.Entity;

/// <summary>Shows each strike as a bolt: from the coil, or jumping on from a nearer enemy that has just been struck.</summary>
public sealed class LightningDPSView : DPSTurretView
{
    [Authored] private readonly Transform _coil = null!;

    /// <summary>In a crowd, strikes beyond these go unseen.</summary>
    [Authored, FillsItself] private readonly List<LightningBolt> _bolts = [];

    public override void OnSubscribeEvents() => Model.OnEnemyStruck += OnEnemyStruck;

    public override void OnUnsubscribeEvents() => Model.OnEnemyStruck -= OnEnemyStruck;

    private void OnEnemyStruck(IEnemyDamageable enemy)
    {
        var (from, to) = (_coil, enemy.AimTransform());
        LightningBolt? free = null;

        foreach (var bolt in _bolts)
        {
            if (bolt.End is not { } struck)
                free = bolt;
            else if (bolt.IsFresh && struck != to && Vector3.Distance(struck.Position, to.Position) < Vector3.Distance(from.Position, to.Position))
                from = struck;
        }

        free?.Strike(from, to);
    }
}
