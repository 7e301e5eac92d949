namespace Game.Entity;

/// <summary>Spends ammunition over time while a ray or a zone works. Each unit is paid first, and then lasts for one period.</summary>
public sealed class PowerReloadTurretView : BaseReloadTurretView
{
    private Routine? _powerWasteProcess;

    public override void OnSubscribeEvents()
    {
        base.OnSubscribeEvents();
        Model.OnAttackStart += OnAttackStart;
        Model.OnAttackOver += OnAttackOver;
    }

    private void OnAttackStart()
    {
        Stop(_powerWasteProcess);
        _powerWasteProcess = Run(Waste());
    }

    private void OnAttackOver() => Stop(_powerWasteProcess);

    private IEnumerator<Wait> Waste()
    {
        // Reporting at once would end the attack while other views are still hearing of its start, and leave their beams on.
        if (Model.IsAmmoEmpty)
            yield return Wait.NextFrame;

        while (!Model.IsAmmoEmpty)
        {
            Model.UpdateAmmo(Model.Ammo - Model.GeneralData.Reload.AmmoWasteCount);
            yield return Wait.Seconds(Model.GeneralData.Reload.AmmoWastePerTime);
        }

        Model.CallAmmoEmptyEvent();
    }
}
