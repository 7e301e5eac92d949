namespace Game.Entity;

/// <summary>A movable trigger that reports enemies: the part of a flame that hurts.</summary>
public sealed class DamageZone : BaseTurretTrigger<IEnemyDamageable>
{
    /// <summary>If set, the zone stretches back to it from wherever it is put. Its collider is then one metre long and ends at its origin.</summary>
    [Authored] private readonly Transform? _nozzle;

    public event Action<IEnemyDamageable>? OnEnemyEnter
    {
        add => OnEnter += value;
        remove => OnEnter -= value;
    }

    public event Action<IEnemyDamageable>? OnEnemyExit
    {
        add => OnExit += value;
        remove => OnExit -= value;
    }

    public Vector3 GetWorldPosition => Transform.Position;

    public void SetPosition(Vector3 worldPosition)
    {
        Transform.Position = worldPosition;

        if (_nozzle is null)
            return;

        var reach = worldPosition - _nozzle.Position;
        Transform.Rotation = Maths.LookRotation(reach);
        Transform.LocalScale = new Vector3(1, 1, reach.Length());
    }
}
