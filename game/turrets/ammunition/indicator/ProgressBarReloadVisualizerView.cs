/*
 * Sets the ring's fill from two sources: values that arrive through OnUpdateProgressBar, and a
 * tween that runs from 0 to 1 during a reload. Both end in the same handler, so the tween must be
 * stopped before counted values follow.
 */
namespace Game.Entity;

/// <summary>Fills the ring by the ammunition left, or by the progress of a reload.</summary>
public sealed class ProgressBarReloadVisualizerView : ReloadVisualizerView
{
    [Authored] private readonly Image _reloadProgressFill = null!;

    private Tween _smoothProgressUpdate;

    public override void OnSubscribeEvents()
    {
        Model.OnReloadStart += OnReloadStart;
        Model.OnUpdateProgressBar += OnUpdateProgressBar;
        Model.OnSmoothlyProgressUpdate += OnSmoothlyProgressUpdate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnReloadStart -= OnReloadStart;
        Model.OnUpdateProgressBar -= OnUpdateProgressBar;
        Model.OnSmoothlyProgressUpdate -= OnSmoothlyProgressUpdate;
    }

    private void OnReloadStart(GeneralTurretData data)
    {
        _smoothProgressUpdate.Complete();
        // With a start delay of 1 and a reload time of 3, the ring fills from second 1 to second
        // 4.
        _smoothProgressUpdate = World.Tweens.Float(0, 1, data.Reload.AmmoReloadTime, OnUpdateProgressBar)
            .Ease(Ease.Linear)
            .After(data.Reload.AmmoReloadStartDelay)
            .On(this);
    }

    private void OnUpdateProgressBar(float value) => _reloadProgressFill.Fill = value;

    private void OnSmoothlyProgressUpdate() => _smoothProgressUpdate.Kill();
}
