/*
 * Writes the coins into a label in Init and again at each change of the resources, until it is
 * destroyed.
 */
using Game.UI;

namespace Brimvale.UI;

/// <summary>Shows the player's coins.</summary>
public sealed class CoinsUI : BaseUIBehaviour
{
    [Authored, FillsItself] private readonly Label coinsText = null!;
    [Inject] private readonly GameResourcesController _resourcesController = null!;

    public override void Init()
    {
        base.Init();
        ShowCoins();
        // Lasts until OnDestroy, so the figure stays current while the content is hidden.
        _resourcesController.OnResourcesChanged += ShowCoins;
    }

    protected override void OnDestroy() => _resourcesController.OnResourcesChanged -= ShowCoins;

    private void ShowCoins() => coinsText.Text = _resourcesController.Coins.ToText();
}
