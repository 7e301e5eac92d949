namespace Game.Entity;

/// <summary>Hurts every enemy on the beam's line once in each interval, and reports where the beam meets the ground.</summary>
public sealed class AttackLazerTurretView : LazerTurretView
{
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    private readonly List<RayHit> _hits = [];
    private readonly AttackPace _ticks = new();

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack()
    {
        var lazer = Model.LazerData.Lazer;
        World.Physics.RayAll(_aimPoint.GetWorldPosition, _aimPoint.GetForwardDirection, float.PositiveInfinity, lazer.TargetLayer, _hits);

        if (_hits.Count == 0)
            return;

        if (_aimPoint.Cast(GameConfig.Instance.Turret.General.GroundLayer, out var ground))
            Model.CallHitPointEvent(ground.Point);

        // DamagePerSecond is the interval between two ticks.
        if (!_ticks.TakeTurn(World.Time.Now, lazer.DamagePerSecond))
            return;

        foreach (var hit in _hits)
            hit.Object.Get<IEnemyDamageable>()?.ApplyDamage(Model.Damage, isCharacter: false);
    }
}
