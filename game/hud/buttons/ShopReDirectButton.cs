using Game.Events;

namespace Game.UI;

/// <summary>A button that opens the shop at its gem packs.</summary>
public sealed class ShopReDirectButton : BaseButton
{
    protected override void OnEnable() => Subscribe(OpenGems);

    protected override void OnDisable()
    {
        base.OnDisable();
        Unsubscribe(OpenGems);
    }

    private static void OpenGems()
    {
        EventHolder<UIEvents.Shop.OnEnterPress>.CallEvent(new());
        EventHolder<UIEvents.Shop.OnGemsFocus>.CallEvent(new());
    }
}
