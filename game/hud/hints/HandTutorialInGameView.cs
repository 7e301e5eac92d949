/*
 * Shares one hand between two uses that must not disturb each other. A lesson, begun by the Model,
 * claims the hand through _isLesson until EndLesson. A reminder, asked for by OnTaskPressNotify,
 * runs as a routine and starts only outside a lesson. Both point through PressSoonAt at the same
 * spot on the task panel.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Lets a hand point at the task card: in the tutorial, and now and then as a reminder.</summary>
public sealed class HandTutorialInGameView : InGameView
{
    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _taskPanelHandPoint = null!;

    private Routine? _reminder;

    /// <summary>A step of the tutorial points at the card, or at something else while the card is locked.</summary>
    private bool _isLesson;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnTaskHandTutorial += OnTaskHandTutorial;
        Model.OnHandTutorialDeactivate += EndLesson;
        // A locked card counts as a lesson without a hand: reminders to press it stay away until
        // it is unlocked.
        Model.OnTaskPanelNonInteractable += BeginLesson;
        Model.OnTaskPanelInteractable += EndLesson;
        EventHolder<TaskEvents.OnTaskPressNotify>.AddListener(OnTaskPressNotify);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTaskHandTutorial -= OnTaskHandTutorial;
        Model.OnHandTutorialDeactivate -= EndLesson;
        Model.OnTaskPanelNonInteractable -= BeginLesson;
        Model.OnTaskPanelInteractable -= EndLesson;
        EventHolder<TaskEvents.OnTaskPressNotify>.RemoveListener(OnTaskPressNotify);
    }

    public override void OnInitedDisable() => _handTutorial.Hide();

    private void OnTaskHandTutorial()
    {
        // BeginLesson hides the hand, so pointing has to come after it.
        BeginLesson();
        _handTutorial.PressSoonAt(_taskPanelHandPoint, this);
    }

    private void BeginLesson()
    {
        _isLesson = true;
        // A reminder left running would hide the lesson's hand when its time is up.
        Stop(_reminder);
        _handTutorial.Hide();
    }

    private void EndLesson()
    {
        _isLesson = false;
        _handTutorial.Hide();
    }

    private void OnTaskPressNotify(TaskEvents.OnTaskPressNotify e)
    {
        if (!_isLesson)
            _reminder = Run(Remind());
    }

    private IEnumerator<Wait> Remind()
    {
        _handTutorial.PressSoonAt(_taskPanelHandPoint, this);
        yield return Wait.Seconds(GameConfig.Instance.Task.Notify.NotifyDuration);
        _handTutorial.Hide();
    }
}
