using Entities.Areas;

namespace Game.Entity;

/// <summary>
/// Lobs a grenade ahead of the target, puts a cloud where it lands, and sends a volley of rockets there. Only the lit cloud
/// does damage, and the whole cycle costs one unit of ammunition. Its delays are real seconds.
/// </summary>
public sealed class AttackGasLauncherView : GasLauncherTurretView
{
    private const float ArcSteepness = 0.2f;

    [Authored] private readonly FirePoint _granadeFirePoint = null!;
    [Authored] private readonly List<FirePoint> _rocketFirePoints = [];
    [Authored] private readonly GasArea _gasAreaPrefab = null!;

    /// <summary>Where the last grenade lands.</summary>
    private Vector3 _explosionTarget;

    private GasLauncherTurretData.GasLauncherTurretBlock Gas => Model.Data.GasLauncher;

    public override void OnSubscribeEvents() => Model.OnAttack += OnAttack;

    public override void OnUnsubscribeEvents() => Model.OnAttack -= OnAttack;

    private void OnAttack() => CallLater(Gas.DelayBeforeGranadeAttack, () => this.PredictTarget(FireGrenade));

    private void FireGrenade(Vector3 predicted)
    {
        if (Model.Target is not { } target)
            return;

        var arc = Arc.Towards(_granadeFirePoint.GetWorldPosition, predicted, ArcSteepness, target.GetPosition().Y + Gas.GranadeYOffset);
        _explosionTarget = arc[^1];
        _granadeFirePoint.Load(Model.Projectile, damage: 0, SpreadGas).Fire(arc);
        Model.CallMainAttackedEvent();
    }

    private void SpreadGas(IBulletSpawnable grenade)
    {
        var damage = Model.PerkBonusProvider.ModifyTurretDamageByPerks(Gas.AreaDamage);

        World.Pools.Take(_gasAreaPrefab, grenade.GetTransform().Position, Quaternion.Identity)
            .Initialize(Gas.AreaRadius, Model.Data.Overlap.TargetLayer, damage, Gas.AreaOtherExplosionDelay, Gas.AreaLifetime);

        CallLater(Gas.RocketAttackDelay, AnnounceVolley);
    }

    private void AnnounceVolley()
    {
        Model.CallAditionalAttackEvent();
        CallLater(Gas.DelayBeforeRocketAttack, FireVolley);
    }

    private void FireVolley()
    {
        foreach (var (index, tube) in _rocketFirePoints.Index())
            CallLater(Gas.DelayBeetwenRocketAttack * index, () => FireRocket(tube));

        Model.CallAttackedEvent();
    }

    private void FireRocket(FirePoint tube)
    {
        tube.Load(Gas.RocketBulletPrefab, damage: 0).Fire(_explosionTarget);
        Model.CallAditionalAttackedEvent();
    }
}
