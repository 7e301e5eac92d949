using Game.Events;

namespace Game.UI;

public sealed class ExitTraiderButton : BaseButton;

/// <summary>Closes the window. The trader isn't told, so it opens again only when the player has left his cart and come back.</summary>
public sealed class ExitTraiderView : TraiderUIView
{
    [Authored, FillsItself] private readonly ExitTraiderButton _exitTraiderButton = null!;

    public override void OnSubscribeEvents() => _exitTraiderButton.Subscribe(OnPress);

    public override void OnUnsubscribeEvents() => _exitTraiderButton.Unsubscribe(OnPress);

    private static void OnPress() => EventHolder<UIEvents.Traider.OnExitPress>.CallEvent(new());
}
