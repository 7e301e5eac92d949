namespace Game.Data;

public enum PerkType
{
    GunDamage,
    ToolDamage,
    GunShootingSpeed,
    ToolCraftingSpeed,
    GunCraftingSpeed,
    ArmatureCraftingSpeed,
    TurretBuildingSpeed,
    TurretUpgradingSpeed,
    ToolBoosterTime,
    GunBoosterTime,
    CharacterMaxHP,
    TransportMaxHP,
    CheaperToolPrice,
    CheaperGunPrice,
    CheaperTurretBuildPrice,
    CheaperTurretUpgradePrice,
    ExtraIron,
    ExtraPlastic,
    ExtraWood,
    ExtraRubber,
    ExtraGlass,
    ExtraEXP,
    TurretDamage,
    TurretAtkRange,
    PowerFromGun,
    PowerFromTurrets,
    ExtraGem,
    SquadDamage,
    PowerFromSquad,
}

public enum Bonus { Value, Percentage }

/// <summary>A talent that the player may choose when the character reaches a level.</summary>
[NotBelow0]
public class Perk : Asset
{
    [Authored] private readonly Bonus _bonus;
    [Authored] private readonly int _bonusValue;
    [Authored] private readonly float _bonusPercentage;

    /// <summary>The text's {0} is replaced by the bonus.</summary>
    [Authored] private readonly LocalizationTextFormatToLocalizationText? _localizationDescription;

    [Authored]
    public PerkType PerkType { get; private set; }

    /// <summary>Saved games know the choice by this number, so a perk keeps it when it moves to another level.</summary>
    [Authored]
    public int ID { get; private set; }

    [Authored]
    public Sprite Icon { get; private set; } = null!;

    /// <summary>Shown if there is no localised text.</summary>
    [Authored]
    public string Description { get; private set; } = "";

    public Bonus Bonus => _bonus;

    /// <summary>Points of health; for all other kinds <see cref="Percentage"/> counts.</summary>
    public int Value => _bonusValue;

    public float Percentage => _bonusPercentage;

    public void SetID(int id) => ID = id;

    public LocalizationTextSetter GetTextSetter()
    {
        if (_localizationDescription is not { LocalizationObject: not null } localised)
            return new EmptyLocalizationTextSetter(Description);

        localised.SetMoreToLocalizationTextFormat(_bonus == Bonus.Value ? Value : Percentage);
        return localised;
    }
}

/// <summary>Brings more of one resource.</summary>
public sealed class ResourcePerk : Perk
{
    [Authored] private readonly ResourceData _resource = null!;

    public bool IsResource(ResourceData resource) => resource == _resource;
}
