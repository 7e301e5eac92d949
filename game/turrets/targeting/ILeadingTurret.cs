namespace Game.Entity;

/// <summary>The model of a kind that lobs at where its target will be: the gas launcher and the water mines.</summary>
public interface ILeadingTurret
{
    /// <summary>The template whose flight time decides the lead.</summary>
    BallisticMinesBulletController Projectile { get; }

    /// <summary>Seconds from the landing until the projectile takes effect.</summary>
    float FuseSeconds { get; }
}
