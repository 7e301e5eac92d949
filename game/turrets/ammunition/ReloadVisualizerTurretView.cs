namespace Game.Entity;

/// <summary>Tells the ammunition indicator what to show. It is visible while the turret isn't idle.</summary>
public sealed class ReloadVisualizerTurretView : GeneralTurretView
{
    [Authored, FillsItself] private readonly ReloadVisualizerController _reloadVisualizer = null!;

    private Tween _smoothProgressUpdate;

    /// <summary>The count that the indicator shows now.</summary>
    private float _currentAmmoCapacity;

    public override void OnInitializing()
    {
        _reloadVisualizer.ForceInit();
        _reloadVisualizer.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Action deactivate = _reloadVisualizer.Deactivate;
        Model.OnIdleEnter += () => _reloadVisualizer.Hide(deactivate);
        Model.OnIdleExit += OnIdleExit;
        Model.OnAttackStart += _reloadVisualizer.StartFlick;
        Model.OnAttackOver += _reloadVisualizer.CompleteFlick;
        Model.OnReloadStart += OnReloadStart;
        Model.OnReloadCompleted += OnReloadCompleted;
        Model.OnUpdateAmmoStatus += OnUpdateAmmoStatus;
        Model.OnSmoothUpdateAmmoStatus += OnSmoothUpdateAmmoStatus;
    }

    private void OnIdleExit()
    {
        _reloadVisualizer.Activate();
        _reloadVisualizer.Show();

        // A delayed shot may have been paid while the indicator was switched off.
        OnUpdateAmmoStatus(_currentAmmoCapacity);
    }

    private void OnReloadStart()
    {
        // The last shot's count would otherwise run on, and write over the beginning of the countdown.
        _smoothProgressUpdate.Complete();
        _reloadVisualizer.StartReload(Model.GeneralData);
    }

    private void OnReloadCompleted()
    {
        OnUpdateAmmoStatus(Model.Ammo);
        _reloadVisualizer.CompleteReload();
    }

    private void OnUpdateAmmoStatus(float value)
    {
        _currentAmmoCapacity = value;
        var percent = value * 100 / Model.GeneralData.Reload.AmmoCapacity;
        _reloadVisualizer.UpdateProgressText(percent);
        _reloadVisualizer.UpdateProgressBar(percent / 100);
    }

    private void OnSmoothUpdateAmmoStatus(float before, float now)
    {
        _smoothProgressUpdate.Kill();
        _reloadVisualizer.UpdateReloadStatusSmoothly();

        _smoothProgressUpdate = World.Tweens
            .Value(this, static view => view._currentAmmoCapacity, static (view, count) => view.OnUpdateAmmoStatus(count), now, Model.GeneralData.Reload.AmmoWastePerTime)
            .Ease(GameConfig.Instance.Turret.TurretAnimation.AmmoUpdateCurve);
    }
}
