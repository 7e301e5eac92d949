namespace Game.Entity;

/// <summary>Refills the magazine in one step after the reload time. No change of state stops a reload.</summary>
public abstract class BaseReloadTurretView : GeneralTurretView
{
    private Routine? _powerReloadProcess;

    public override void OnSubscribeEvents() => Model.OnReloadStart += OnReload;

    private void OnReload()
    {
        Stop(_powerReloadProcess);
        _powerReloadProcess = Run(Reload());
    }

    private IEnumerator<Wait> Reload()
    {
        var reload = Model.GeneralData.Reload;
        yield return Wait.Seconds(reload.AmmoReloadStartDelay + reload.AmmoReloadTime);
        Model.CallReloadedEvent();
        yield return Wait.Seconds(reload.AmmoReloadCompleteDelay);
        Model.CallReloadCompletedEvent();
    }
}
