namespace Game.Entity;

/// <summary>Moves the fire zone along the aim line, hurts the enemies inside at a fixed interval, and sets those alight that leave it.</summary>
public sealed class AttackFlamethrowerView : FlamethrowerTurretView
{
    [Authored, FillsItself] private readonly DamageZone _mainDamageZone = null!;
    [Authored, FillsItself] private readonly AimPoint _aimPoint = null!;

    // PERF: due times instead of routines and kill listeners. A flame that sweeps over a crowd has several enemies enter in each frame.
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

    protected override void OnFrame()
    {
        // An enemy that dies inside leaves without an event. Its corpse ignores damage until this drops it.
        _damageProcessesBends.RemoveAll(static bend => bend.Life.IsOver);

        for (var i = 0; i < _damageProcessesBends.Count; i++)
        {
            var bend = _damageProcessesBends[i];

            if (World.Time.Now < bend.NextTick)
                continue;

            _damageProcessesBends[i] = bend with { NextTick = bend.NextTick + Flame.MainDamagePerTime };
            bend.Enemy.ApplyDamage(bend.Damage, isCharacter: false);
        }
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
        _damageProcessesBends.Clear();
        _mainDamageZone.Deactivate();
    }

    private void OnEnemyEnter(IEnemyDamageable enemy)
    {
        enemy.StopBurning();

        if (IndexOf(enemy) >= 0)
            return;

        var damage = Model.PerkBonusProvider.ModifyTurretDamageByPerks(Flame.MainDamage);
        _damageProcessesBends.Add(new(enemy, new PresentUse(enemy.GetTransform().Object), damage, World.Time.Now + Flame.MainDamagePerTime));
        enemy.ApplyDamage(damage, isCharacter: false);
    }

    private void OnEnemyExit(IEnemyDamageable enemy)
    {
        if (IndexOf(enemy) is >= 0 and var index)
            _damageProcessesBends.RemoveAt(index);

        enemy.BurningEffect(Flame.BurningDuration, Flame.BurningPerDelay, Flame.BurningDamage);
    }

    private int IndexOf(IEnemyDamageable enemy)
    {
        var index = _damageProcessesBends.Count - 1;

        while (index >= 0 && _damageProcessesBends[index].Enemy != enemy)
            index--;

        return index;
    }

    /// <summary>An enemy in the flame, in one of its lives.</summary>
    private readonly record struct DamageProcessBend(IEnemyDamageable Enemy, PresentUse Life, int Damage, double NextTick);
}
