/*
 * Switches one card between its first-purchase look and its ordinary one, and grants the matching
 * number of gems. The section's view picks the look from the saved sales and also chooses which
 * grant to call; the card neither checks nor records a sale.
 */
namespace Game.UI;

/// <summary>A pack of gems, which holds more of them at its first purchase.</summary>
public sealed class GemsProposition : BaseProposition
{
    [Authored, NotBelow0] private readonly int _gemsToAdd;
    [Authored, NotBelow0] private readonly int _discountGemsToAdd;
    /// <summary>
    /// These three labels show numbers of gems, not money: with 500 and 1000 authored, the discount
    /// look reads "500" and "1 000".
    /// </summary>
    [Authored] private readonly Label _currentPrice = null!;
    [Authored] private readonly Label _previousPrice = null!;
    [Authored] private readonly Label _newPrice = null!;
    [Authored] private readonly PropositionElement _discoundElement = null!;
    [Authored] private readonly PropositionElement _originalElement = null!;

    /// <summary>The card shows the look of a first purchase.</summary>
    public bool IsDiscount => _discoundElement.Object.IsSwitchedOn;

    /// <summary>1050 is "1 050".</summary>
    public static string ConvertToGemsFormat(int count) => count < 1000 ? count.ToText() : $"{count / 1000} {count % 1000:000}";

    public void SetOriginalMode()
    {
        _discoundElement.Deactivate();
        _originalElement.Activate();
        _currentPrice.Text = ConvertToGemsFormat(_gemsToAdd);
    }

    public void SetDiscountMode()
    {
        _discoundElement.Activate();
        _originalElement.Deactivate();
        _previousPrice.Text = ConvertToGemsFormat(_gemsToAdd);
        _newPrice.Text = ConvertToGemsFormat(_discountGemsToAdd);
    }

    public void AddGems() => GrantGems(_gemsToAdd, isShop: Object.IsActive);

    public void AddDiscountGems()
    {
        GrantGems(_discountGemsToAdd, isShop: Object.IsActive);
        // Makes IsDiscount false before the view works out its headline again.
        SetOriginalMode();
    }
}
