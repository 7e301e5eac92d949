using Game.Events;

namespace Game.UI;

/// <summary>Leads straight to the gems.</summary>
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
