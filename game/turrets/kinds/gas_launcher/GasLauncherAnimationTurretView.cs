/*
 * Keeps the common attack recoil and adds a trigger on OnAditionalAttack, which comes once before
 * a volley, not for each rocket.
 */
namespace Game.Entity;

/// <summary>Adds a second recoil for the rockets.</summary>
public sealed class GasLauncherAnimationTurretView : BaseAmmoAnimationTurretView
{
    private const string _aditionalAttackKey = "AditionalAttack";

    protected override void SubscribeAttack()
    {
        base.SubscribeAttack();
        ((GasLauncherTurretModel)Model).OnAditionalAttack += () => _turret.Trigger(_aditionalAttackKey);
    }
}
