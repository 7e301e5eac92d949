namespace Game.UI;

/// <summary>The menu's toggle. It is hidden while the menu is not allowed, so that it takes no touches from a player.</summary>
public sealed class ActivationButtonCheatCanvasView : CheatCanvasView
{
    [Authored, FillsItself] private readonly CheatActivateButton _cheatActivate = null!;

    public override void OnSubscribeEvents()
    {
        _cheatActivate.Object.SetActive(IsMenuAllowed);
        _cheatActivate.Subscribe(Model.CallCheatButtonPressEvent);
    }

    public override void OnUnsubscribeEvents() => _cheatActivate.Unsubscribe(Model.CallCheatButtonPressEvent);
}

public sealed class CheatActivateButton : BaseButton;
