namespace Game.Core;

/// <summary>
/// Changes values by the perks that the player has chosen. Ask at the moment of use, since the choice may change at any
/// time. Without a perk of the kind, or with the level system switched off, each operation returns its argument.
/// </summary>
public interface IPerkBonusProvider
{
    /// <summary>A perk was chosen, switched or reset: prices and limits that were asked for earlier may be out of date.</summary>
    event Action? OnPerksReInitialized;

    /// <summary>Reads the chosen perks.</summary>
    void InitializePerkBonuses();

    /// <summary>Reads the chosen perks and raises <see cref="OnPerksReInitialized"/>.</summary>
    void ReInitializePerkBonuses();

    int ModifyGunDamageByPerks(int damage);

    int ModifyToolDamageByPerks(int damage);

    int ModifyNPCDamageByPerks(int damage);

    int ModifyTurretDamageByPerks(int damage);

    /// <summary>Metres. With a perk, the result is rounded up to a whole number.</summary>
    float ModifyTurretAttackRangeByPerks(float range);

    int ModifyExperienceByPerks(int experience);

    int ModifyMaxCharacterHPByPerks(int maxHP);

    int ModifyMaxTransportHPByPerks(int maxHP);

    int ModifyNPCPowerByPerks(int power);

    int ModifyGunPowerByPerks(int power);

    int ModifyTurretPowerByPerks(int power);

    /// <summary>Like all shortened timers, the result may hold fractions of a second, and is never below zero.</summary>
    TimeSpan ModifyToolCraftingSpeedByPerks(TimeSpan timer);

    TimeSpan ModifyGunCraftingSpeedByPerks(TimeSpan timer);

    /// <summary>The timer of the crafting station.</summary>
    TimeSpan ModifyArmatureCraftingSpeedByPerks(TimeSpan timer);

    TimeSpan ModifyTurretBuildingSpeedByPerks(TimeSpan timer);

    TimeSpan ModifyTurretUpgradingSpeedByPerks(TimeSpan timer);

    ResourceCapacity ModifyResourceExtraDropByPerks(ResourceCapacity resourceCapacity);

    /// <summary>Seconds from shot to shot.</summary>
    float ModifyGunShootingSpeedByPerks(float shootPerBullet);

    int ModifyGunBoostTimeByPerks(int seconds);

    int ModifyToolBoostTimeByPerks(int seconds);

    /// <summary>Draws whether an advert brings an extra gem.</summary>
    bool IsGemDropped();

    /// <summary>Like all prices, the result may be the very list that was passed in: don't change it.</summary>
    List<ResourceCapacity> ModifyToolPriceByPerks(List<ResourceCapacity> resources);

    List<ResourceCapacity> ModifyGunPriceByPerks(List<ResourceCapacity> resources);

    List<ResourceCapacity> ModifyTurretBuildPriceByPerks(List<ResourceCapacity> resources);

    List<ResourceCapacity> ModifyTurretUpgradePriceByPerks(List<ResourceCapacity> resources);
}
