namespace Game.Entity;

/// <summary>Moves the fire zone along the aim line, hurts the enemies inside at a fixed interval, and sets those alight that leave it.</summary>
public sealed class AttackFlamethrowerView : FlamethrowerTurretView
{
    [Authored, FillsItself] private readonly DamageZone _mainDamageZone = null!;
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    private readonly List<DamageProcessBend> _damageProcessesBends = [];

    private FlamethowerTurretBlock Flame => Model.FlamethrowerData.Flamethrower;

    public override void OnInitializing() => _mainDamageZone.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStart += _mainDamageZone.Activate;
        Model.OnAttack += OnAttack;
        Model.OnAttackOver += OnAttackOver;
        _mainDamageZone.OnEnemyEnter += OnEnemyEnter;
        _mainDamageZone.OnEnemyExit += OnEnemyExit;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAttackStart -= _mainDamageZone.Activate;
        Model.OnAttack -= OnAttack;
        Model.OnAttackOver -= OnAttackOver;
        _mainDamageZone.OnEnemyEnter -= OnEnemyEnter;
        _mainDamageZone.OnEnemyExit -= OnEnemyExit;
        OnAttackOver();
    }

    private void OnAttack()
    {
        // The flame grows with the range, or the turret would burn its fuel on enemies that it can't reach.
        var length = Model.PerkBonusProvider.ModifyTurretAttackRangeByPerks(Flame.DamageOverlapDistanceOffset);
        var end = _aimPoint.Cast(Flame.HitLayer, out var hit, length) ? hit.Point : _aimPoint.GetWorldPosition + (_aimPoint.GetForwardDirection * length);
        _mainDamageZone.SetPosition(Vector3.Lerp(_mainDamageZone.GetWorldPosition, end, Math.Min(World.Time.Delta * Flame.DamageOverlapSpeed, 1)));
    }

    private void OnAttackOver()
    {
        while (_damageProcessesBends.Count > 0)
            RemoveProcess(_damageProcessesBends[^1].Enemy);

        _mainDamageZone.Deactivate();
    }

    private void OnEnemyEnter(IEnemyDamageable enemy)
    {
        enemy.StopBurning();

        if (IndexOf(enemy) >= 0)
            return;

        var damage = Model.PerkBonusProvider.ModifyTurretDamageByPerks(Flame.MainDamage);
        _damageProcessesBends.Add(new(enemy, Run(Scorch(enemy, damage))));
        enemy.OnEnemyKilled += RemoveProcess;

        // Last, because the first tick may kill, and that has to find the process in the list.
        enemy.ApplyDamage(damage, isCharacter: false);
    }

    private void OnEnemyExit(IEnemyDamageable enemy)
    {
        RemoveProcess(enemy);
        enemy.BurningEffect(Flame.BurningDuration, Flame.BurningPerDelay, Flame.BurningDamage);
    }

    private IEnumerator<Wait> Scorch(IEnemyDamageable enemy, int damage)
    {
        while (true)
        {
            yield return Wait.Seconds(Flame.MainDamagePerTime);
            enemy.ApplyDamage(damage, isCharacter: false);
        }
    }

    private void RemoveProcess(IEnemyDamageable enemy)
    {
        var index = IndexOf(enemy);

        if (index < 0)
            return;

        enemy.OnEnemyKilled -= RemoveProcess;
        Stop(_damageProcessesBends[index].Process);
        _damageProcessesBends.RemoveAt(index);
    }

    private int IndexOf(IEnemyDamageable enemy) => _damageProcessesBends.FindIndex(bend => bend.Enemy == enemy);

    private readonly record struct DamageProcessBend(IEnemyDamageable Enemy, Routine Process);
}
