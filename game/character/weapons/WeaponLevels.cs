using Game.Events;

namespace Game.Entity;

/// <summary>What a new level of the character's gun means, whichever kind of gun he carries.</summary>
internal static class WeaponLevels
{
    private static LevelWeaponContainer Levels => GameConfig.Instance.Weapon.LevelWeaponContainer;

    /// <param name="equip">Called if there is a gun for the new level.</param>
    public static void Raise(Action<WeaponData> equip, IPerkBonusProvider perkBonusProvider)
    {
        CharacterSaveHandler.IncreaseWeaponLevel();

        if (!Levels.TryGetWeaponBy(CharacterSaveHandler.WeaponLevel, out var data))
            return;

        equip(data);
        EventHolder<TaskEvents.Task.OnWeaponUpgraded>.CallEvent(new(data));
        CharacterSaveHandler.AddCharacterPower(perkBonusProvider.ModifyGunPowerByPerks(data.PowerToAdd), GameConfig.Instance.PowerUp.WeaponUpgradeDelay);
    }

    /// <param name="equip">Called if there is a gun for the new level.</param>
    public static void Lower(Action<WeaponData> equip)
    {
        var level = CharacterSaveHandler.WeaponLevel;

        if (level < 2 || !Levels.TryGetWeaponBy(level, out var left))
            return;

        CharacterSaveHandler.DecreaseWeaponLevel();

        if (!Levels.TryGetWeaponBy(CharacterSaveHandler.WeaponLevel, out var data))
            return;

        equip(data);
        EventHolder<TaskEvents.Task.OnWeaponUpgraded>.CallEvent(new(data));
        CharacterSaveHandler.SubstructCharacterPower(left.PowerToAdd);
    }
}
