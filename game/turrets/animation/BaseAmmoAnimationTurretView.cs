namespace Game.Entity;

/// <summary>Animates the recoil and the reload of a turret that fires single shots.</summary>
public class BaseAmmoAnimationTurretView : GeneralTurretView
{
    protected const string _attackKey = "Attack";
    protected const string _reloadStartKey = "ReloadStart";
    private const string _reloadCompleteKey = "ReloadComplete";

    [Authored, FillsItself] protected readonly Animator _turret = null!;

    public override void OnSubscribeEvents()
    {
        SubscribeAttack();
        Model.OnReloadStart += OnReloadStart;
        Model.OnReloaded += () => _turret.Trigger(_reloadCompleteKey);
    }

    /// <summary>Chooses the events that start the attack animation.</summary>
    protected virtual void SubscribeAttack() => Model.OnAttack += OnAttack;

    protected void OnAttack() => _turret.Trigger(_attackKey);

    protected virtual void OnReloadStart()
    {
        _turret.Cancel(_attackKey);
        _turret.Trigger(_reloadStartKey);
    }
}
