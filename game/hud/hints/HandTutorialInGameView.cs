using Game.Events;

namespace Game.UI;

/// <summary>Lets a hand point at the task card: in the tutorial, and now and then as a reminder.</summary>
public sealed class HandTutorialInGameView : InGameView
{
    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _taskPanelHandPoint = null!;

    private Routine? _delayedHandTutorial;

    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnTaskHandTutorial += OnTaskHandTutorial;
        Model.OnHandTutorialDeactivate += OnHandTutorialDeactivate;
        EventHolder<TaskEvents.OnTaskPressNotify>.AddListener(OnTaskPressNotify);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTaskHandTutorial -= OnTaskHandTutorial;
        Model.OnHandTutorialDeactivate -= OnHandTutorialDeactivate;
        EventHolder<TaskEvents.OnTaskPressNotify>.RemoveListener(OnTaskPressNotify);
    }

    public override void OnInitedDisable() => OnHandTutorialDeactivate();

    private void OnTaskHandTutorial()
    {
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = Run(PressLater());
    }

    private void OnHandTutorialDeactivate()
    {
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = null;
        _handTutorial.Deactivate();
    }

    private void OnTaskPressNotify(TaskEvents.OnTaskPressNotify e) => Run(Remind());

    private IEnumerator<Wait> PressLater()
    {
        yield return Wait.Seconds(GameConfig.Instance.UI.HandTutorial.AppearDelay);
        _handTutorial.Activate();
        _handTutorial.PlayPressAt(_taskPanelHandPoint, isFreeParent: false);
        _delayedHandTutorial = null;
    }

    private IEnumerator<Wait> Remind()
    {
        OnTaskHandTutorial();
        yield return Wait.Seconds(GameConfig.Instance.Task.Notify.NotifyDuration);
        OnHandTutorialDeactivate();
    }
}
