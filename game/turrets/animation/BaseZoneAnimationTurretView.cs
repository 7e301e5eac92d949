namespace Game.Entity;

/// <summary>Animates the surge with which a zone begins to work, and its reload.</summary>
public class BaseZoneAnimationTurretView : BaseAmmoAnimationTurretView
{
    protected override void SubscribeAttack() => Model.OnAttackStart += OnAttack;
}
