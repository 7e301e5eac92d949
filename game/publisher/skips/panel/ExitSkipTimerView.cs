/*
 * Forwards a press of the exit button to the model's exit event, on which the panel view closes
 * the panel.
 */
namespace Game.UI;

public sealed class ExitSkipTimerView : SkipTimerView
{
    [Authored, FillsItself] private readonly SkipExitButton _skipExitButton = null!;

    public override void OnSubscribeEvents() => _skipExitButton.Subscribe(Model.CallExitEvent);

    public override void OnUnsubscribeEvents() => _skipExitButton.Unsubscribe(Model.CallExitEvent);
}

public sealed class SkipExitButton : BaseButton;
