/*
 * Sets the bar straight to a value on OnProgressSet, and animates fill, scale and colour on
 * OnProgressUpdate. Fill and pulse are separate tweens because they are interrupted differently:
 * the fill is killed and goes on from where it is, the pulse is completed so that the next one
 * starts from rest. Coming-soon mode switches the bar off, and the next OnProgressSet switches it
 * on again.
 */
namespace Game.UI;

/// <summary>Fills the bar in whole per cent, and lets it pulse at each step.</summary>
public sealed class ProgressBarTaskPanelView : TaskPanelView
{
    [Authored, FillsItself] private readonly TaskProgressBar _taskProgressBar = null!;
    [Authored] private readonly Image _progress = null!;

    private Tween _update;
    private Tween _pulse;

    private static TaskPanelBlock Settings => GameConfig.Instance.UI.TaskPanel;

    public override void OnSubscribeEvents()
    {
        Model.OnProgressSet += OnProgressSet;
        Model.OnProgressUpdate += OnProgressUpdate;
        Model.OnComingSoonMode += _taskProgressBar.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnProgressSet -= OnProgressSet;
        Model.OnProgressUpdate -= OnProgressUpdate;
        Model.OnComingSoonMode -= _taskProgressBar.Deactivate;
    }

    /// <summary>
    /// Integer division drops what is below one per cent: 2 of 12 gives 200 / 12 = 16, then 0.16.
    /// The multiplication comes first, as 2 / 12 alone would be 0.
    /// </summary>
    private static float FillOf(int current, int target) => target == 0 ? 0 : current * 100 / target / 100f;

    private void OnProgressSet(int current, int target)
    {
        // Otherwise a running fill tween would overwrite the value set here.
        _update.Kill();
        _taskProgressBar.Activate();
        _progress.Fill = FillOf(current, target);
    }

    private void OnProgressUpdate(int current, int target)
    {
        _update.Kill();
        _update = _progress.TweenFill(FillOf(current, target), Settings.UpdateProgressDuration).Ease(Settings.UpdateProgressCurve);
        // Two yoyo loops end where they began, so completing restores scale and colour before the
        // next pulse takes them as its start.
        _pulse.Complete();

        _pulse = World.Tweens.Sequence()
            .Append(_taskProgressBar.Transform.TweenScale(Settings.UpdateProgressScale, Settings.UpdateProgressDuration).Ease(Settings.UpdateProgressCurve))
            .Join(_progress.TweenColor(Settings.UpdateProgressColor, Settings.UpdateProgressDuration).Ease(Settings.UpdateProgressCurve))
            .Loops(2, LoopKind.Yoyo);
    }
}

public sealed class TaskProgressBar : Switchable;
