using Game.Events;

namespace Game.UI;

/// <summary>The card of an offer: a product, its price, and the button that asks for it.</summary>
public abstract class BaseProposition : Switchable
{
    [Authored, FillsItself] private readonly PropositionButton _propositionButton = null!;
    [Authored] private readonly IAPProductSO _propositionProduct = null!;
    [Authored] private readonly Label _priceText = null!;

    public event Action<IAPProductSO>? OnPress;

    public string ProductId => _propositionProduct.AndroidId;

    public bool IsProposition(IAPProductSO product) => product.AndroidId == ProductId;

    public void SetProductPrice(IProductCatalogue catalogue) => _priceText.Text = catalogue.GetPriceText(_propositionProduct) ?? _priceText.Text;

    /// <summary>Adds gems to the wallet at once. Their counter follows when the icons that fly there have reached it.</summary>
    /// <param name="isShop">They fly from this card to the shop's counter; otherwise from the middle of the screen to that of the HUD.</param>
    protected void GrantGems(int count, bool isShop)
    {
        var flight = GameConfig.Instance.UI.Resources;
        var start = isShop ? Transform.Position : new Vector3(World.Screen.Size / 2, 0);
        CharacterSaveHandler.AddGems(count, updateDelay: flight.RoundSpawnRadiusDuration + flight.RoundSpawnMotionDuration);
        EventHolder<ResourceEvents.OnGemsRoundGet>.CallEvent(new(start, isShop, flight.MaxRoundSpawnCount));
    }

    protected override void OnEnable() => _propositionButton.Subscribe(Press);

    protected override void OnDisable() => _propositionButton.Unsubscribe(Press);

    private void Press() => OnPress?.Invoke(_propositionProduct);
}

public sealed class PropositionButton : BaseButton;

/// <summary>A heading, frame or look of the shop that comes and goes with its offers.</summary>
public sealed class PropositionElement : Switchable;
