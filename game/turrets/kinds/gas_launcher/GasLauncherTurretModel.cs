namespace Game.Entity;

public sealed class GasLauncherTurretModel : TurretModel<GasLauncherTurretData>, ILeadingTurret
{
    /// <summary>The grenade has left.</summary>
    public event Action? OnMainAttacked;

    /// <summary>The rockets are about to leave.</summary>
    public event Action? OnAditionalAttack;

    /// <summary>One rocket has left.</summary>
    public event Action? OnAditionalAttacked;

    public BallisticMinesBulletController Projectile => Data.GasLauncher.GranadeBulletPrefab;

    public float FuseSeconds => 0;

    public void CallMainAttackedEvent() => OnMainAttacked?.Invoke();

    public void CallAditionalAttackEvent() => OnAditionalAttack?.Invoke();

    public void CallAditionalAttackedEvent() => OnAditionalAttacked?.Invoke();
}
