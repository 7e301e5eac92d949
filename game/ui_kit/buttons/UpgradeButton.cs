/*
 * Switches the icon's look and the bounce together, so the two agree after either call; the
 * presses themselves are handled by BaseButton.
 */
using Game.UI;

namespace Game.Components;

/// <summary>Bounces while its upgrade can be paid.</summary>
public sealed class UpgradeButton : BaseButton
{
    [Authored] private readonly Image _buttonIcon = null!;
    [Authored] private readonly ImageLook _upgradable = null!;
    [Authored] private readonly ImageLook unupgradable = null!;
    [Authored, FillsItself] private readonly LineBounceButton _lineBounceButton = null!;

    public void SetAsUpgradable()
    {
        _upgradable.ApplyTo(_buttonIcon);
        _lineBounceButton.Enabled = true;
    }

    /// <summary>
    /// Leaves Interactable as it was, so a press can still reach the handlers.
    /// </summary>
    public void SetAsUnupgradable()
    {
        unupgradable.ApplyTo(_buttonIcon);
        _lineBounceButton.Enabled = false;
    }
}
