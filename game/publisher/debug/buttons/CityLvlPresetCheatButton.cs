using Game.Events;

namespace Game.UI;

/// <summary>Equips the character for the late game: raises tool and weapon by so many levels, then sets the power.</summary>
public sealed class CityLvlPresetCheatButton : CheatButton
{
    [Authored] private readonly int _toolLevel;
    [Authored] private readonly int _weaponLevel;
    [Authored] private readonly int _power;

    protected override void Cheat()
    {
        for (var i = 0; i < _toolLevel; i++)
            EventHolder<UpgradeToolEvents.OnClaimUpgrade>.CallEvent(new());

        for (var i = 0; i < _weaponLevel; i++)
            EventHolder<UpgradeWeaponEvents.OnClaimUpgrade>.CallEvent(new());

        CharacterSaveHandler.SetCharacterPower(_power);
    }
}
