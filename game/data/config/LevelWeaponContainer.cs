using System.Diagnostics.CodeAnalysis;

namespace Game.Config;

/// <summary>All levels of the character's gun. A level that isn't there has no weapons and none to follow.</summary>
public readonly struct LevelWeaponContainer(List<WeaponData> weapons)
{
    [Authored] private readonly List<WeaponData> _weapons = weapons;

    internal IEnumerable<int> Levels => _weapons.Select(weapon => weapon.Level);

    public bool TryGetWeaponBy(int level, [MaybeNullWhen(false)] out WeaponData weapon)
    {
        weapon = _weapons.Find(candidate => candidate.Level == level);
        return weapon is not null;
    }

    /// <summary>The best one up to a level. A save may be ahead of the content.</summary>
    public bool TryGetBestWeaponUpTo(int level, [MaybeNullWhen(false)] out WeaponData weapon)
    {
        weapon = _weapons.Where(candidate => candidate.Level <= level).MaxBy(candidate => candidate.Level);
        return weapon is not null;
    }

    public List<WeaponData> GetWeapons(int fromLevel, int toLevel) =>
        _weapons.FindAll(weapon => weapon.Level >= fromLevel && weapon.Level <= toLevel);

    /// <summary>The next level that brings another type of weapon.</summary>
    public WeaponData? GetNextNewTypeWeapon(int currentLevel) => TryGetWeaponBy(currentLevel, out var current)
        ? _weapons.Where(weapon => weapon.Level > currentLevel && weapon.WeaponType != current.WeaponType).MinBy(weapon => weapon.Level)
        : null;

    /// <summary>All levels with the same type of weapon, by level.</summary>
    public List<WeaponData> GetAllCurrentTypeWeapons(int currentLevel) => TryGetWeaponBy(currentLevel, out var current)
        ? [.. _weapons.Where(weapon => weapon.WeaponType == current.WeaponType).OrderBy(weapon => weapon.Level)]
        : [];

    public WeaponData GetLastWeaponUpgrade() => _weapons.MaxBy(weapon => weapon.Level)!;
}
