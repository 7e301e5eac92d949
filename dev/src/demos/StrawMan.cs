namespace Dev;

/// <summary>Stands on the shooting range in place of an enemy. He counts what he takes, and never falls.</summary>
public sealed class StrawMan : Component, IEnemyDamageable
{
    [Authored, FillsItself] private readonly AimTargetPoint _aimTargetPoint = null!;

    private readonly BoostHandler _boosts = new();

    public event Action<IEnemyDamageable>? OnEnemyKilled;

    public int Hits { get; private set; }

    public int Damage { get; private set; }

    /// <summary>The damage from hand-held guns alone.</summary>
    public int CharacterDamage { get; private set; }

    /// <summary>The direction in which the last hit pushed him.</summary>
    public Vector3 LastPush { get; private set; }

    public Transform GetTransform() => Transform;

    public Vector3 GetPosition() => Transform.Position;

    public AimTargetPoint? GetTargetPoint() => _aimTargetPoint;

    public BoostHandler GetBoost() => _boosts;

    public void ApplyDamage(int damage, bool isCharacter)
    {
        Hits++;
        Damage += damage;
        CharacterDamage += isCharacter ? damage : 0;
    }

    public void Push(Vector3 direction)
    {
        LastPush = direction;
        World.Tweens.Complete(Transform);
        Transform.PunchRotation(Transform.DirectionFromWorld(Vector3.Cross(Vector3.UnitY, direction)) * 9, 0.3f, vibrato: 5);
    }

    public void PushToDirection(Vector3 direction) => LastPush = direction;

    public void SinglePushToDirection(Vector3 direction) => LastPush = direction;

    protected override void OnDestroy() => OnEnemyKilled?.Invoke(this);

    // Marks, fire and frost have no effect on a target of straw.
    public void SetAsTarget() { }

    public void Noticed() { }

    public void LostAsTarget() { }

    public void AttackRelease() { }

    public void BurningEffect(float effectDuration, float damagePerDuration, int damage) { }

    public void StopBurning() { }

    public void StartSlowDownEffect(float duration, float speedCoef, EffectFX effect) { }

    public void StartSlowDownEffect(float speedCoef, EffectFX effect) { }

    public void StopSlowDownEffect(EffectFX effect) { }
}
