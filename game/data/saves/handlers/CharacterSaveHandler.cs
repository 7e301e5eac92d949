using Game.Events;

namespace Game;

/// <summary>Remembers the character's power and gems, and the levels of tool and weapon.</summary>
public static class CharacterSaveHandler
{
    /// <summary>Saved for a raid begun with a power of 0, because a saved 0 means that there is no raid.</summary>
    private const int NoPowerPutAside = -1;

    /// <summary>Called once, as soon as there is a store.</summary>
    public static Action? OnInitialized;

    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static bool IsInitialized => _saveLoadSystem != NoSaveStore.Instance;

    public static int GetPower => General.CharacterPowerValue;

    public static int GemsCount => General.Gems;

    public static int ToolLevel => Tool.Level;

    public static int WeaponLevel => Weapon.Level;

    public static UpgradeProgressType ToolProgression => Tool.ProgressType;

    public static UpgradeProgressType WeaponProgression => Weapon.ProgressType;

    /// <summary>Seconds left by now.</summary>
    public static int ToolLeftDuration => CountdownClock.SecondsLeft(Tool.LeftDuration, Tool.SavedLastTime);

    /// <inheritdoc cref="ToolLeftDuration"/>
    public static int WeaponLeftDuration => CountdownClock.SecondsLeft(Weapon.LeftDuration, Weapon.SavedLastTime);

    private static GeneralData General => _saveLoadSystem.Data.General;

    private static ToolSaveData Tool => _saveLoadSystem.Data.Tool;

    private static WeaponSaveData Weapon => _saveLoadSystem.Data.Weapon;

    public static void Initialize(ISaveLoadSystem saveLoadSystem)
    {
        _saveLoadSystem = saveLoadSystem;

        var waiting = OnInitialized;
        OnInitialized = null;
        waiting?.Invoke();
    }

    /// <summary>Calls back as soon as there is a store, which may be at once.</summary>
    public static void CallOnInitialize(Action action)
    {
        if (IsInitialized)
            action();
        else
            OnInitialized += action;
    }

    public static void IncreaseToolLevel()
    {
        Tool.Level++;
        _saveLoadSystem.Save();
        HobrineHandler.UpgradeToolEvent(Tool.Level);
    }

    public static void DecreaseToolLevel()
    {
        Tool.Level = Math.Max(1, Tool.Level - 1);
        _saveLoadSystem.Save();
    }

    public static void IncreaseWeaponLevel()
    {
        Weapon.Level++;
        _saveLoadSystem.Save();
        HobrineHandler.UpgradeWeaponEvent(Weapon.Level);
    }

    public static void DecreaseWeaponLevel()
    {
        Weapon.Level = Math.Max(1, Weapon.Level - 1);
        _saveLoadSystem.Save();
    }

    public static void SetToolProgressType(UpgradeProgressType type)
    {
        Tool.ProgressType = type;
        _saveLoadSystem.Save();
    }

    public static void SetWeaponProgressType(UpgradeProgressType type)
    {
        Weapon.ProgressType = type;
        _saveLoadSystem.Save();
    }

    /// <summary>Sets the seconds left.</summary>
    public static void SetToolTargetDuration(int duration)
    {
        (Tool.LeftDuration, Tool.SavedLastTime) = (duration, GameStatics.Now);
        _saveLoadSystem.Save();
    }

    /// <summary>Sets the seconds left.</summary>
    public static void SetWeaponTargetDuration(int duration)
    {
        (Weapon.LeftDuration, Weapon.SavedLastTime) = (duration, GameStatics.Now);
        _saveLoadSystem.Save();
    }

    /// <summary>Puts the power aside while a raid runs.</summary>
    public static void InitializeRaidPower()
    {
        if (General.RaidPowerValue != 0)
            return;

        General.RaidPowerValue = General.CharacterPowerValue == 0 ? NoPowerPutAside : General.CharacterPowerValue;
        _saveLoadSystem.Save();
    }

    /// <summary>Gives the power back that was put aside, if there was any.</summary>
    public static void CleanRaidPower()
    {
        if (General.RaidPowerValue == 0)
            return;

        General.CharacterPowerValue = General.RaidPowerValue == NoPowerPutAside ? 0 : General.RaidPowerValue;
        General.RaidPowerValue = 0;
        _saveLoadSystem.Save();
    }

    public static void SetCharacterPower(int value)
    {
        if (value >= 0)
            ChangePower(value, 0);
    }

    public static void AddCharacterPower(int value, float panelShowDelay)
    {
        if (value > 0)
            ChangePower(GetPower + value, panelShowDelay);
    }

    public static void SubstructCharacterPower(int value)
    {
        if (value > 0)
            ChangePower(Math.Max(0, GetPower - value), 0);
    }

    /// <summary>Notes that a companion will add his power after his first talk. If the game ends before, he does so at the next start.</summary>
    public static void AwaitPowerOf(int companion)
    {
        General.AwaitedCompanion = companion;
        _saveLoadSystem.Save();
    }

    /// <summary>Adds a companion's power, if it is still awaited.</summary>
    public static void AddAwaitedPower(int companion, int power)
    {
        if (General.AwaitedCompanion != companion)
            return;

        General.AwaitedCompanion = 0;
        AddCharacterPower(power, panelShowDelay: 0);
    }

    public static void AddGems(int value, float updateDelay)
    {
        if (value > 0)
            ChangeGems(GemsCount + value, updateDelay);
    }

    public static void SubstructGems(int value)
    {
        if (value > 0)
            ChangeGems(Math.Max(0, GemsCount - value), 0);
    }

    private static void ChangePower(int value, float delay)
    {
        var previous = GetPower;
        General.CharacterPowerValue = value;
        _saveLoadSystem.Save();
        EventHolder<CharacterEvents.OnPowerChanged>.CallEvent(new(previous, value, delay));
    }

    private static void ChangeGems(int value, float delay)
    {
        var previous = GemsCount;
        General.Gems = value;
        _saveLoadSystem.Save();
        EventHolder<CharacterEvents.OnGemsChanged>.CallEvent(new(previous, value, delay));
    }
}
