namespace Game.UI;

/// <summary>Switches adverts off and on. Without them, every reward is granted at once.</summary>
public sealed class AdvCheatCanvasView : CheatCanvasView
{
    [Authored, FillsItself] private readonly AdvertismentCheatButton _advButton = null!;

    public override void OnSubscribeEvents() => _advButton.Subscribe(Switch);

    public override void OnUnsubscribeEvents() => _advButton.Unsubscribe(Switch);

    private void Switch()
    {
        CheatSettings.IsAdv = !CheatSettings.IsAdv;
        _advButton.ShowState("ADV", CheatSettings.IsAdv);
    }
}

public sealed class AdvertismentCheatButton : BaseStateCheatButton;
