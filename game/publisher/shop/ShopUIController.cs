using Game.Events;

namespace Game.UI;

/// <summary>The shop. Its views rebuild their sections from the saved game each time it opens.</summary>
public sealed class ShopUIController : BaseController<ShopUIModel, ShopUIView>
{
    private Listeners _listeners = null!;

    /// <summary>Gives the player what he has bought. The shop may be closed, and need not have been open before.</summary>
    /// <returns>Whether a card of the shop offers it.</returns>
    public bool Deliver(IAPProductSO product) => _views.Exists(view => view.Deliver(product));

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

public abstract class ShopUIView : Initiable<ShopUIModel>
{
    /// <inheritdoc cref="ShopUIController.Deliver"/>
    public virtual bool Deliver(IAPProductSO product) => false;

    /// <summary>Delivers by the first card that offers the product, if there is one.</summary>
    protected static bool Deliver<T>(IAPProductSO product, List<T> cards, Action<T> grant) where T : BaseProposition
    {
        if (cards.Find(card => card.IsProposition(product)) is not { } found)
            return false;

        SaveHandlers.InOneWrite(() => grant(found));
        return true;
    }
}
