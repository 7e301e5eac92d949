namespace Game.UI;

/// <summary>Looks bright while the upgrade is affordable and dull while it is not. It can be pressed in both looks.</summary>
public sealed class TurretUpgradeButton : BaseButton
{
    [Authored, FillsItself] private readonly Image _background = null!;
    [Authored, FillsItself] private readonly Label _caption = null!;

    /// <summary>Switched-off buttons that lend their colours.</summary>
    [Authored] private readonly Image _interactableLook = null!;
    [Authored] private readonly Image _uninteractableLook = null!;

    public void SetInteractableStatus(bool isInteractable)
    {
        var sprites = GameConfig.Instance.Turret.Upgrade;
        var look = isInteractable ? _interactableLook : _uninteractableLook;
        _background.Sprite = isInteractable ? sprites.UpgradeInteractable : sprites.UpgradeUninteractable;
        (_background.Color, _background.LipColor, _background.Highlight) = (look.Color, look.LipColor, look.Highlight);
        _caption.Color = look.Object.GetInChildren<Label>(includeInactive: true)!.Color;
    }
}
