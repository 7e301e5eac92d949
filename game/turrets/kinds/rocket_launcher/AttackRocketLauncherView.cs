namespace Game.Entity;

/// <summary>Starts one more stream of rockets with each attack. All streams run until the magazine is empty or has been refilled.</summary>
public sealed class AttackRocketLauncherView : RocketLauncherTurretView
{
    [Authored, FillsItself] private readonly FirePoint _firePoint = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnAttack += OnAttack;
        Model.OnReloaded += StopRoutines;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAttack -= OnAttack;
        Model.OnReloaded -= StopRoutines;
    }

    private void OnAttack() => Run(Shooting());

    private IEnumerator<Wait> Shooting()
    {
        while (!Model.IsAmmoEmpty)
        {
            var launcher = Model.RocketLauncherData.RocketLauncher;
            _firePoint.Load(launcher.BulletPrefab, Model.Damage).Fire();
            Model.CallAttackedEvent();
            yield return Wait.Seconds(launcher.DelayBetweenAttack);
        }
    }
}
