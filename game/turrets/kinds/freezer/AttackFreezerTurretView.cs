namespace Game.Entity;

/// <summary>Hurts the first enemy on the ray once in each interval, and slows all enemies around the hit point: the nearer, the more.</summary>
public sealed class AttackFreezerTurretView : FreezerTurretView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    private readonly List<Collider> _near = [];
    private readonly AttackPace _ticks = new();

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack()
    {
        var freezer = Model.FreezerData.Freezer;

        if (!_aimPoint.Cast(freezer.TargetLayer, out var hit))
            return;

        Model.CallHitPointEvent(hit.Point);
        SlowAround(hit.Point, freezer);

        // DamagePerSecond is the interval between two ticks.
        if (hit.Object.TryGet<IEnemyDamageable>(out var enemy) && _ticks.TakeTurn(World.Time.Now, freezer.DamagePerSecond))
            enemy.ApplyDamage(Model.Damage, isCharacter: false);
    }

    private void SlowAround(Vector3 point, in FreezerTurretBlock freezer)
    {
        World.Physics.OverlapSphere(point, freezer.FreezeRadius, Model.GeneralData.Overlap.TargetLayer, _near);

        foreach (var collider in _near)
        {
            // A body can touch the sphere while its middle lies outside, and must not be sped up for that.
            var speedCoef = Math.Min((collider.Transform.Position - point).Flat().Length() / freezer.FreezeRadius, 1);
            collider.Get<IEnemyDamageable>()?.StartSlowDownEffect(freezer.FreezeDuration, speedCoef, EffectFX.None);
        }
    }
}
