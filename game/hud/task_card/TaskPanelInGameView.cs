/*
 * Forwards the task events of the in-game model to TaskPanelController while this view is
 * subscribed, and records in two flags what happens while it is not. The model handlers and the
 * _whileHidden listeners swap places in OnSubscribeEvents and OnUnsubscribeEvents, so a change is
 * either passed on or remembered. After the next subscription CatchUp plays what was missed, as a
 * single step.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Passes on to the task card what happens to the task.</summary>
public sealed class TaskPanelInGameView : InGameView
{
    [Authored, FillsItself] private readonly TaskPanelController _taskPanel = null!;

    private Listeners _whileHidden = null!;
    private bool _hasMissedTask;
    private bool _hasMissedContents;

    /// <summary>
    /// Only built here; OnUnsubscribeEvents registers them. Init and update make the contents
    /// stale, while complete and renew call for a whole replacement.
    /// </summary>
    public override void OnInitializing() => _whileHidden = new Listeners()
        .On<TaskEvents.Progression.OnInit>(_ => _hasMissedContents = true)
        .On<TaskEvents.Progression.OnUpdate>(_ => _hasMissedContents = true)
        .On<TaskEvents.Progression.OnComplete>(_ => _hasMissedTask = true)
        .On<TaskEvents.Progression.OnRenew>(_ => _hasMissedTask = true);

    public override void OnSubscribeEvents()
    {
        Model.OnTaskPanelActivate += OnTaskPanelActivate;
        Model.OnTaskPanelDeactivate += _taskPanel.Deactivate;
        Model.OnTaskPanelInteractable += _taskPanel.SetAsInteractable;
        Model.OnTaskPanelNonInteractable += _taskPanel.SetAsNonInteractable;
        Model.OnTaskPanelInit += OnTaskPanelInit;
        Model.OnTaskPanelUpdate += OnTaskPanelUpdate;
        Model.OnTaskPanelComplete += _taskPanel.Complete;
        Model.OnTaskPanelRenew += _taskPanel.Renew;
        _whileHidden.Remove();

        // The card is switched on after this view.
        if (_hasMissedTask || _hasMissedContents)
            Run(CatchUp());
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTaskPanelActivate -= OnTaskPanelActivate;
        // Removal works because delegates for the same method on the same _taskPanel compare
        // equal; a lambda written anew would stay subscribed.
        Model.OnTaskPanelDeactivate -= _taskPanel.Deactivate;
        Model.OnTaskPanelInteractable -= _taskPanel.SetAsInteractable;
        Model.OnTaskPanelNonInteractable -= _taskPanel.SetAsNonInteractable;
        Model.OnTaskPanelInit -= OnTaskPanelInit;
        Model.OnTaskPanelUpdate -= OnTaskPanelUpdate;
        Model.OnTaskPanelComplete -= _taskPanel.Complete;
        Model.OnTaskPanelRenew -= _taskPanel.Renew;
        _whileHidden.Add();
    }

    /// <summary>
    /// OnUnsubscribeEvents leaves these listeners registered, so they would outlive the view. The
    /// field is null if OnInitializing never ran.
    /// </summary>
    protected override void OnDestroy() => _whileHidden?.Remove();

    /// <summary>A new task waits until the card has shown it, so a change behind another screen is played now.</summary>
    private IEnumerator<Wait> CatchUp()
    {
        yield return Wait.EndOfFrame;

        // Renew wins when both flags are set, as the replacement raises OnReInit half-way and so
        // refreshes the contents too.
        if (_hasMissedTask)
            _taskPanel.Renew();
        else
            EventHolder<TaskEvents.Progression.OnReInit>.CallEvent(new());

        (_hasMissedTask, _hasMissedContents) = (false, false);
    }

    private void OnTaskPanelActivate()
    {
        _taskPanel.Activate();
        _taskPanel.Appear();
    }

    private void OnTaskPanelInit(TaskInfo task, TaskProgression progression)
    {
        _taskPanel.SetIcon(task.Icon);
        // Has to come before CoomingSoonMode, which shows the text stored by this call in another
        // label.
        _taskPanel.SetDescription(task.GetTextSetter());

        // A target of 0 means there is no progress to show; a task at 2 of 12 goes to the bar and
        // the counter.
        if (progression.TargetProgress == 0)
            _taskPanel.CoomingSoonMode();
        else
            _taskPanel.SetProgress(progression.CurrentProgress, progression.TargetProgress);
    }

    private void OnTaskPanelUpdate(TaskProgression progression) =>
        _taskPanel.UpdateProgress(progression.CurrentProgress, progression.TargetProgress);
}
