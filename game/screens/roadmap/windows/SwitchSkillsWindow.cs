using Game.Components;

namespace Game.UI;

/// <summary>Offers the other perk of a level for an advert, and for gems once those are in the game.</summary>
public sealed class SwitchSkillsWindow : BaseSkillsWindow
{
    [Authored] private readonly LocalizationTextFormatToLocalizationText _localizationDescriptionText = null!;
    [Authored] private readonly Label _description = null!;
    [Authored] private readonly GeneralButton _adsButton = null!;

    public event Action? OnAdsPressed;

    public void Initialize(int level, int switchGemsCost)
    {
        _localizationDescriptionText.Show(_description, level);
        gemsPayButton.Initialize(switchGemsCost);
        gemsPayButton.Object.SetActive(GeneralSaveHandler.IsGemsAvailable);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _adsButton.Subscribe(() => OnAdsPressed?.Invoke());
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _adsButton.UnsubscribeAll();
    }
}
