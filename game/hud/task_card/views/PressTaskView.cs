/*
 * Ties the TaskButton to the model in both directions: the model's lock events open or close it
 * for presses, and a press goes out as OnPressed, a sound and an OnTaskObserve event.
 */
using Game.Events;

namespace Game.UI;

/// <summary>A press on the card asks the task to show its target, if the camera is free.</summary>
public sealed class PressTaskView : TaskPanelView
{
    [Authored, FillsItself] private readonly TaskButton _clickReceiver = null!;

    [Inject] private readonly SoundHandler _soundHandler = null!;
    [Inject] private readonly CameraSMController _cameraSMController = null!;

    public override void OnSubscribeEvents()
    {
        // AnimationTaskView raises these too, so the button is closed while the card appears,
        // completes or is replaced.
        Model.OnAsInteractableSet += _clickReceiver.Interactable;
        Model.OnAsNonInteracbleSet += _clickReceiver.NonInteractable;
        _clickReceiver.OnPress += OnPress;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAsInteractableSet -= _clickReceiver.Interactable;
        Model.OnAsNonInteracbleSet -= _clickReceiver.NonInteractable;
        _clickReceiver.OnPress -= OnPress;
    }

    private void OnPress()
    {
        // With the camera busy the press is dropped, without bounce or sound, and is not repeated
        // later.
        if (!_cameraSMController.IsCameraFree)
            return;

        Model.CallPressedEvent();
        _soundHandler.PlayTutorialButton();
        EventHolder<TaskEvents.Observe.OnTaskObserve>.CallEvent(new());
    }
}

public sealed class TaskButton : BaseButton;
