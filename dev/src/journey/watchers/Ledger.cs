namespace Dev.Journeys;

/// <summary>What the player owns at one moment. A restart must neither lose any of it nor add to it.</summary>
public sealed class Ledger
{
    private const string Power = "power at home";

    private readonly SortedDictionary<string, int> _entries = [];
    private readonly bool _mayGainLoot;
    private readonly bool _mayGainPower;

    /// <summary>Changes with every blow and every second of a timer.</summary>
    private readonly int _activity;

    /// <param name="mayGain">Loot may still be flying to the wallet, where an orderly quit puts it.</param>
    public Ledger(SaveData saved, bool mayGain = false)
    {
        // Units with a flying icon reach the wallet even after a kill.
        _mayGainLoot = mayGain || saved.Resources.InFlight.Values.Any(count => count > 0);

        // A companion whose first talk is cut short adds his power at the next start.
        _mayGainPower = saved.General.AwaitedCompanion != 0;
        _activity = HashCode.Combine(
            saved.Task.TaskIndex + saved.Task.RaidTaskIndex,
            saved.Tool.LeftDuration + saved.Weapon.LeftDuration + saved.Shelter.timerDuration_Seconds,
            saved.Turret.turretSaveUnits.Sum(site => site.LeftDuration) + saved.Craft.craftSaveUnits.Sum(craft => craft.LeftDuration),
            saved.Lootables.SavedLootables.Values.Sum(thing => thing.Health));

        _entries["gems"] = saved.General.Gems;
        _entries["tool"] = saved.Tool.Level;
        _entries["gun"] = saved.Weapon.Level;
        _entries["house"] = saved.Shelter.Level;
        _entries["waves won"] = (saved.Territory.TerritoryIndex * 100) + saved.Territory.WaveIndex;
        _entries[Power] = saved.General.RaidPowerValue == 0 ? saved.General.CharacterPowerValue : Math.Max(saved.General.RaidPowerValue, 0);

        foreach (var (resource, count) in ResourcesSaveHandler.GetExistResources)
            _entries[$"resource {resource}"] = count;

        foreach (var site in saved.Turret.turretSaveUnits)
        {
            _entries[$"upgrades of site {site.ID}"] = site.UpgradeIndex;
            Owe(site.LeftedResources);
        }

        foreach (var left in saved.Repairable.RepairableProgression.Values)
            Owe(left);
    }

    /// <summary>Nothing has happened between the two.</summary>
    public bool IsLike(Ledger other) => _activity == other._activity && _entries.SequenceEqual(other._entries);

    /// <summary>One line for each entry that was lost or gained until a later ledger.</summary>
    public IEnumerable<string> Compare(Ledger later) =>
        from name in _entries.Keys.Union(later._entries.Keys)
        let was = _entries.GetValueOrDefault(name)
        let now = later._entries.GetValueOrDefault(name)
        where now < was || (now > was && !MayGain(name))
        select $"{name} was {was} and is {now}";

    private bool MayGain(string name) => name == Power ? _mayGainPower : _mayGainLoot && name.StartsWith("resource", StringComparison.Ordinal);

    /// <summary>A unit that goes from the wallet into a site leaves the sum as it is.</summary>
    private void Owe(List<ResourceLeftSaveData> left)
    {
        foreach (var owed in left)
            _entries[$"resource {owed.ID}"] = _entries.GetValueOrDefault($"resource {owed.ID}") - owed.Count;
    }
}
