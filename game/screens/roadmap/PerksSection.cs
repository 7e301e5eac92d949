using static Game.UI.PerkCard;

namespace Game.UI;

/// <summary>One level of the roadmap: its caption, its two cards, and the lines that show which way the player took.</summary>
public sealed class PerksSection : Component
{
    [Authored] private readonly PerkCard _leftPerkCard = null!;
    [Authored] private readonly PerkCard _rightPerkCard = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationLevelText = null!;
    [Authored] private readonly Label _lvlCounter = null!;

    /// <summary>The caption's colour at a level that was reached, and at one that lies ahead.</summary>
    [Authored] private readonly Color _selectedLevel;
    [Authored] private readonly Color _unselectedLevel;

    [Authored] private readonly Image _leftLine = null!;
    [Authored] private readonly Image _centerLine = null!;
    [Authored] private readonly Image _rightLine = null!;
    [Authored] private readonly Image _leftLineGlow = null!;
    [Authored] private readonly Image _centerLineGlow = null!;
    [Authored] private readonly Image _rightLineGlow = null!;

    /// <summary>The colour of a line to a card that may be chosen again, and of one to the chosen card.</summary>
    [Authored] private readonly Color _selectableGlow;
    [Authored] private readonly Color _selectedGlow;

    public VirtualCharacterLevel Level { get; private set; } = null!;

    public List<PerkCard> AllCards => [_leftPerkCard, _rightPerkCard];

    public void Initialize(int characterLevel, VirtualCharacterLevel level, LevelPerkSaveBundle? saveBundle)
    {
        Level = level;
        _localizationLevelText.Show(_lvlCounter, level.Level);
        _rightPerkCard.Object.SetActive(level.Perks.Count > 1);
        _rightPerkCard.ClosedMode();

        foreach (var (card, perk) in AllCards.Zip(level.Perks))
        {
            card.Initialize(level, perk);
            SetMode(card, perk, level.Level <= characterLevel ? saveBundle : null);
        }

        ShowLine(_leftLine, _leftLineGlow, _leftPerkCard.Mode);
        ShowLine(_rightLine, _rightLineGlow, _rightPerkCard.Mode);
        ShowLine(_centerLine, _centerLineGlow, _rightPerkCard.Mode is CardMode.Selected ? CardMode.Selected : _leftPerkCard.Mode);
        _lvlCounter.Color = _leftPerkCard.Mode is CardMode.Closed ? _unselectedLevel : _selectedLevel;
    }

    public void ApplySwitchEffect(Perk perk) => AllCards.Find(card => card.IsEqual(perk))?.PlayChooseVFX();

    // In the place of a saved perk that is no longer in the game, another one may be chosen, like after a reset.
    private void SetMode(PerkCard card, Perk perk, LevelPerkSaveBundle? choice)
    {
        if (choice is null)
            card.ClosedMode();
        else if (choice.IsPerkReseted || Level.PerkBy(choice.PerkID) is null)
            card.ResetedMode();
        else if (choice.PerkID == perk.ID)
            card.SelectedMode();
        else
            card.BlockedMode();
    }

    private void ShowLine(Image line, Image glow, CardMode mode)
    {
        var isLit = mode is CardMode.Selected or CardMode.Reseted;
        glow.Color = mode is CardMode.Selected ? _selectedGlow : _selectableGlow;
        (line.Alpha, glow.Alpha) = isLit ? (0, 1) : (1, 0);
    }
}
