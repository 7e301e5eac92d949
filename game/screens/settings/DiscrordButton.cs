/*
 * Pays the bonus only while the badge is on, so the caller of ShowBonus decides whether the next
 * press earns gems. PayBonus is subscribed on creation and works beside the handler that the
 * settings view adds.
 */
namespace Game.UI;

/// <summary>Pays gems for a press while its badge is shown, once in a saved game.</summary>
public sealed class DiscrordButton : BaseButton
{
    [Authored] private readonly UiRect _gemBonus = null!;
    [Authored] private readonly Label _gemCounter = null!;
    [Authored] private readonly LocalizationTextFormatToLocalizationText _gemText = null!;
    [Authored, NotBelow0] private readonly int _gemBonusToAdd;

    public void ShowBonus(bool isShown)
    {
        _gemBonus.Object.SetActive(isShown);
        _gemText.Show(_gemCounter, _gemBonusToAdd);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Subscribe(PayBonus);
    }

    private void PayBonus()
    {
        if (!_gemBonus.Object.IsSwitchedOn)
            return;

        // Marking the click keeps the badge off on later visits, and hiding it below stops a
        // second press in this one.
        GeneralSaveHandler.SetDiscrordAsClicked();
        CharacterSaveHandler.AddGems(_gemBonusToAdd, updateDelay: 0);
        _gemBonus.Object.SetActive(false);
    }
}
