namespace Game.Data;

public sealed class BalistaTurretData : GeneralTurretData
{
    [Authored] public BalistaTurretBlock Balista { get; private set; }

    public override void Check(ContentCheck check)
    {
        base.Check(check);
        check.IsAbove0(Balista.AreaDamageDelay, "its area never stops hurting");
    }

    /// <summary>The bolt leaves an area that goes on hurting.</summary>
    /// <param name="AreaDamageDelay">Whole seconds from tick to tick.</param>
    [NotBelow0]
    public record struct BalistaTurretBlock(
        ForwardBulletController BulletPrefab,
        float DelayBeforeAttack,
        float DelayBetweenAttack,
        float AreaRadius,
        int AreaDamage,
        int AreaDamageDelay,
        float AreaLifetime);
}
