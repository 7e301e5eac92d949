/*
 * Changes game numbers such as damage, prices and timers by the perks that the player has
 * selected. InitializePerkBonuses takes a snapshot of the selection and sums it per kind; the
 * public methods look up a sum and hand it to a few private formulas that raise, add, cut or
 * shorten. Until the first snapshot, and while remote config has the level-up system off, the
 * numbers come back unchanged. A perk selected later counts only after another initialization.
 */
namespace Game.Core;

/// <summary>Adds up the chosen perks by kind, and applies the sums.</summary>
/// <remarks>The formulas are in single precision on purpose: in double precision, 100 plus 10 % is rounded up to 111.</remarks>
public sealed class PerksBonusProvider(ICharacterLevelSystem characterLevelSystem) : IPerkBonusProvider
{
    private const float ShortestShotInterval = 0.01f;

    private Dictionary<PerkType, (float Percentage, int Value)> _perks = [];
    private List<ResourcePerk> _resourcePerks = [];

    public event Action? OnPerksReInitialized;

    private static bool IsAvailable => Vantrel.remoteConfig.IsLevelUpSystemAvailable;

    public void InitializePerkBonuses()
    {
        var selected = characterLevelSystem.AllSelectedPerks();
        _resourcePerks = [.. selected.OfType<ResourcePerk>()];

        // Perks of one kind add up instead of multiplying: two of 25 % make 50 %, so 10 becomes
        // 15.
        _perks = selected
            .GroupBy(perk => perk.PerkType)
            .ToDictionary(kind => kind.Key, kind => (kind.Sum(perk => perk.Percentage), kind.Sum(perk => perk.Value)));
    }

    public void ReInitializePerkBonuses()
    {
        // The sums come first, so that handlers of the event already read the new ones.
        // InitializePerkBonuses alone raises no event.
        InitializePerkBonuses();
        OnPerksReInitialized?.Invoke();
    }

    public int ModifyGunDamageByPerks(int damage) => Raise(PerkType.GunDamage, damage);

    public int ModifyToolDamageByPerks(int damage) => Raise(PerkType.ToolDamage, damage);

    public int ModifyNPCDamageByPerks(int damage) => Raise(PerkType.SquadDamage, damage);

    public int ModifyTurretDamageByPerks(int damage) => Raise(PerkType.TurretDamage, damage);

    /// <summary>
    /// Rounds up to a whole number too: 25 % turns 4.5 into 5.625 and thus 6, while without a perk
    /// 4.5 stays 4.5.
    /// </summary>
    public float ModifyTurretAttackRangeByPerks(float range) => Share(PerkType.TurretAtkRange) is { } share ? RaiseBy(share, range) : range;

    public int ModifyExperienceByPerks(int experience) => Raise(PerkType.ExtraEXP, experience);

    public int ModifyMaxCharacterHPByPerks(int maxHP) => Add(PerkType.CharacterMaxHP, maxHP);

    public int ModifyMaxTransportHPByPerks(int maxHP) => Add(PerkType.TransportMaxHP, maxHP);

    public int ModifyNPCPowerByPerks(int power) => Raise(PerkType.PowerFromSquad, power);

    public int ModifyGunPowerByPerks(int power) => Raise(PerkType.PowerFromGun, power);

    public int ModifyTurretPowerByPerks(int power) => Raise(PerkType.PowerFromTurrets, power);

    public TimeSpan ModifyToolCraftingSpeedByPerks(TimeSpan timer) => Shorten(PerkType.ToolCraftingSpeed, timer);

    public TimeSpan ModifyGunCraftingSpeedByPerks(TimeSpan timer) => Shorten(PerkType.GunCraftingSpeed, timer);

    public TimeSpan ModifyArmatureCraftingSpeedByPerks(TimeSpan timer) => Shorten(PerkType.ArmatureCraftingSpeed, timer);

    public TimeSpan ModifyTurretBuildingSpeedByPerks(TimeSpan timer) => Shorten(PerkType.TurretBuildingSpeed, timer);

    public TimeSpan ModifyTurretUpgradingSpeedByPerks(TimeSpan timer) => Shorten(PerkType.TurretUpgradingSpeed, timer);

    /// <summary>
    /// The first perk that matches the resource only tells the kind; the amount comes from the
    /// summed share of that kind. The range test relies on the order of the enum: a kind placed
    /// between ExtraIron and ExtraGlass counts as an extra drop. A raised drop is marked as
    /// affected by perks.
    /// </summary>
    public ResourceCapacity ModifyResourceExtraDropByPerks(ResourceCapacity resourceCapacity) =>
        IsAvailable && FindPerk(resourceCapacity.Data) is { PerkType: >= PerkType.ExtraIron and <= PerkType.ExtraGlass } perk
            ? new ResourceCapacity(resourceCapacity.Data, Raise(perk.PerkType, resourceCapacity.Capacity), isPerkAffect: true)
            : resourceCapacity;

    /// <summary>
    /// A smaller value means faster fire: with 25 %, 0.2 becomes 0.15. From 100 % on, the lower
    /// limit keeps the interval above zero.
    /// </summary>
    public float ModifyGunShootingSpeedByPerks(float shootPerBullet) =>
        Share(PerkType.GunShootingSpeed) is { } share ? Math.Max((1 - share) * shootPerBullet, ShortestShotInterval) : shootPerBullet;

    public int ModifyGunBoostTimeByPerks(int seconds) => Raise(PerkType.GunBoosterTime, seconds);

    public int ModifyToolBoostTimeByPerks(int seconds) => Raise(PerkType.ToolBoosterTime, seconds);

    public bool IsGemDropped() => Share(PerkType.ExtraGem) is { } chance && GameStatics.World.Random.Range(0, 1) < chance;

    public List<ResourceCapacity> ModifyToolPriceByPerks(List<ResourceCapacity> resources) => Cut(PerkType.CheaperToolPrice, resources);

    public List<ResourceCapacity> ModifyGunPriceByPerks(List<ResourceCapacity> resources) => Cut(PerkType.CheaperGunPrice, resources);

    public List<ResourceCapacity> ModifyTurretBuildPriceByPerks(List<ResourceCapacity> resources) =>
        Cut(PerkType.CheaperTurretBuildPrice, resources);

    public List<ResourceCapacity> ModifyTurretUpgradePriceByPerks(List<ResourceCapacity> resources) =>
        Cut(PerkType.CheaperTurretUpgradePrice, resources);

    /// <summary>
    /// Rounds up, so that a small bonus isn't lost on a small number: 25 % turns 1 into 2, and 10
    /// into 13.
    /// </summary>
    private static float RaiseBy(float share, float value) => MathF.Ceiling((share + 1) * value);

    /// <summary>
    /// Rounds down in the player's favour, but not below 1: with 25 % off, 10 becomes 7 and 1 stays
    /// 1. Entries not marked as affected by perks keep their price. The result is a new list.
    /// </summary>
    private static List<ResourceCapacity> CutBy(float share, List<ResourceCapacity> price) => price.ConvertAll(entry =>
        entry.IsPerkAffect ? entry with { Capacity = Math.Max(1, (int)MathF.Floor((1 - share) * entry.Capacity)) } : entry);

    /// <summary>The summed percentages of a kind, 0.25 for 25 %. Null if no perk of the kind counts.</summary>
    private float? Share(PerkType kind) => IsAvailable && _perks.TryGetValue(kind, out var sum) ? sum.Percentage / 100 : null;

    private int Raise(PerkType kind, int value) => Share(kind) is { } share ? (int)RaiseBy(share, value) : value;

    /// <summary>
    /// Uses the summed flat Value, not the percentage: 100 with a sum of 20 becomes 120.
    /// </summary>
    private int Add(PerkType kind, int value) => IsAvailable && _perks.TryGetValue(kind, out var sum) ? value + sum.Value : value;

    /// <summary>
    /// Without a perk that counts, this is the caller's own list, not a copy.
    /// </summary>
    private List<ResourceCapacity> Cut(PerkType kind, List<ResourceCapacity> price) => Share(kind) is { } share ? CutBy(share, price) : price;

    private TimeSpan Shorten(PerkType kind, TimeSpan timer)
    {
        if (Share(kind) is not { } share)
            return timer;

        // The share is a float widened to double, so 10 % is slightly off; rounding to whole
        // milliseconds removes that. With 25 %, 10 s loses 2500 ms and 7.5 s remain. From 100 %
        // on, nothing remains.
        var reduction = TimeSpan.FromMilliseconds(Math.Round(timer.TotalSeconds * share * 1000, MidpointRounding.AwayFromZero));
        return reduction < timer ? timer - reduction : TimeSpan.Zero;
    }

    private ResourcePerk? FindPerk(ResourceData resource)
    {
        foreach (var perk in _resourcePerks)
        {
            if (perk.IsResource(resource))
                return perk;
        }

        return null;
    }
}
