namespace Game.Entity;

/// <summary>Animates one recoil of all barrels for each salvo.</summary>
public sealed class AnimationColtView : BaseAmmoAnimationTurretView
{
    protected override void SubscribeAttack() => ((ColtTurretModel)Model).OnAttackAnimationPlay += OnAttack;

    protected override void OnReloadStart() => _turret.Trigger(_reloadStartKey);
}
