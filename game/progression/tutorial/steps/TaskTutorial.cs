using Game.Events;

namespace Game.Entity;

/// <summary>Dims all but the task card, and waits until the player presses it.</summary>
public sealed class TaskTutorial : BaseTutorial
{
    /// <summary>The card appears with this step, after the lesson in walking has hidden it.</summary>
    [Authored] private readonly bool _isTaskActivate;
    [Authored] private readonly bool _isMessageTutorial;

    /// <summary>Shown if there is no localised text.</summary>
    [Authored] private readonly string _tutorialMessage = "";
    [Authored] private readonly LocalizationTextSetter? _localizationTextSetter;

    public override void PreStart()
    {
        base.PreStart();
        EventHolder<UIEvents.OnTaskPanelNonInteractable>.CallEvent(new());
    }

    public override void Start()
    {
        LockPlayer();
        EventHolder<UIEvents.OnTaskPanelInteractable>.CallEvent(new());

        if (_isTaskActivate)
        {
            EventHolder<UIEvents.OnTaskPanelActivate>.CallEvent(new());
            EventHolder<TaskEvents.Progression.OnReInit>.CallEvent(new());
        }

        var message = _localizationTextSetter ?? new EmptyLocalizationTextSetter(_tutorialMessage);
        EventHolder<TutorialEvents.OnTaskTutorialStart>.CallEvent(new(_isMessageTutorial, message));
        base.Start();
    }

    public override void Complete()
    {
        base.Complete();
        EventHolder<TutorialEvents.OnTaskTutorialComplete>.CallEvent(new(_isMessageTutorial));
    }

    protected override void Listen(Listeners listeners) => listeners.On<TaskEvents.Observe.OnTaskObserve>(_ => CallAchievedEvent());
}
