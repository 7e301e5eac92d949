using Game.Events;

namespace Game.UI;

/// <summary>The shop. Its views rebuild their sections from the saved game each time it opens.</summary>
public sealed class ShopUIController : BaseController<ShopUIModel, ShopUIView>
{
    private Listeners _listeners = null!;

    protected override void OnInit() => _listeners = new Listeners().On<UIEvents.Shop.OnGemsFocus>(_ => model.CallGemsFocusEvent());

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _listeners.Add();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _listeners.Remove();
    }
}

public abstract class ShopUIView : Initiable<ShopUIModel>;
