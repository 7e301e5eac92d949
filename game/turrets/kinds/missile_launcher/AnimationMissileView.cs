namespace Game.Entity;

/// <summary>Raises the tubes for a salvo, and lets them recoil when it begins.</summary>
public sealed class AnimationMissileView : BaseAmmoAnimationTurretView
{
    private const string _attackPreparationKey = "AttackPreparation";

    protected override void SubscribeAttack()
    {
        ((MissileTurretModel)Model).OnAttackPreparationStart += () => _turret.Trigger(_attackPreparationKey);
        Model.OnAttackStart += OnAttack;
    }
}
