/*
 * Writes current and target as text, at once on OnProgressSet and as a count over time on
 * OnProgressUpdate. Both go through SetProgress, which records in _current the number on display.
 */
namespace Game.UI;

/// <summary>Writes the progress as "2/12", and counts up to each new value.</summary>
public sealed class ProgressTextTaskPanelView : TaskPanelView
{
    [Authored] private readonly Label _progress = null!;

    private Tween _update;
    private int _current;

    public override void OnSubscribeEvents()
    {
        Model.OnProgressSet += OnProgressSet;
        Model.OnProgressUpdate += OnProgressUpdate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnProgressSet -= OnProgressSet;
        Model.OnProgressUpdate -= OnProgressUpdate;
    }

    private void OnProgressSet(int current, int target)
    {
        // Keeps a running count from writing over the value set next.
        _update.Kill();
        SetProgress(current, target);
    }

    private void OnProgressUpdate(int current, int target)
    {
        var settings = GameConfig.Instance.UI.TaskPanel;
        _update.Kill();

        // Starts from the number on display, so a count from 2 to 8 that is interrupted at 5 goes
        // on from 5.
        _update = World.Tweens.Int(_current, current, settings.UpdateProgressDuration, value => SetProgress(value, target))
            .Ease(settings.UpdateProgressCurve)
            .On(this);
    }

    private void SetProgress(int current, int target)
    {
        _current = current;
        _progress.Text = $"{current.ToText()}/{target.ToText()}";
    }
}
