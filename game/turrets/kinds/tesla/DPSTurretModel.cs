namespace Game.Entity;

public sealed class DPSTurretModel : ZoneTurretModel<DPSZoneData>
{
    /// <summary>A damage tick is about to hit an enemy.</summary>
    public event Action<IEnemyDamageable>? OnEnemyStruck;

    public DPSZoneData DPSData => Data;

    public void CallEnemyStruckEvent(IEnemyDamageable enemy) => OnEnemyStruck?.Invoke(enemy);
}
