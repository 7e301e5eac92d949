namespace Game.UI;

/// <summary>Looks bright while the upgrade is affordable and dull while it is not. It can be pressed in both looks.</summary>
public sealed class TurretUpgradeButton : BaseButton
{
    [Authored, FillsItself] private readonly Image _background = null!;
    [Authored, FillsItself] private readonly OfferButtonLook _look = null!;

    public void SetInteractableStatus(bool isInteractable)
    {
        var sprites = GameConfig.Instance.Turret.Upgrade;
        _background.Sprite = isInteractable ? sprites.UpgradeInteractable : sprites.UpgradeUninteractable;
        _look.Show(isInteractable);
    }
}
