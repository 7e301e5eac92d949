/*
 * Keeps a list of units in the save data, one for each Add, and finds them again by ID. Time left
 * isn't counted down in the list: a unit holds the seconds left and the moment they were saved,
 * and CountdownClock works out the rest when asked. Each change is saved at once. Initialize has
 * to come first, since Units throws without a store.
 */
using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Remembers the crafting stations that are at work.</summary>
public static class CraftSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    private static List<CraftSaveUnit> Units => _saveLoadSystem.Data.Craft.craftSaveUnits;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    /// <summary>
    /// Stamps the unit itself, so its LeftDuration counts from this call. An ID that is already
    /// listed isn't refused, and lookups then find the earlier unit.
    /// </summary>
    public static void Add(CraftSaveUnit unit)
    {
        unit.SavedLastTime = GameStatics.Now;
        Units.Add(unit);
        _saveLoadSystem.Save();
    }

    public static void Remove(CraftSaveUnit unit)
    {
        Units.Remove(unit);
        _saveLoadSystem.Save();
    }

    public static void SetCraftProgressType(int id, CraftProgressType type)
    {
        if (!TryFind(id, out var unit))
            return;

        unit.ProgressType = type;
        _saveLoadSystem.Save();
    }

    /// <summary>Sets the seconds left.</summary>
    public static void SetCraftTargetDuration(int id, int duration)
    {
        if (!TryFind(id, out var unit))
            return;

        (unit.LeftDuration, unit.SavedLastTime) = (duration, GameStatics.Now);
        _saveLoadSystem.Save();
    }

    public static bool TryGetProgression(int id, out CraftProgressType type)
    {
        // An unknown id gives Await and false, so look at the result before trusting the type.
        type = TryGetData(id, out var unit) ? unit.ProgressType : CraftProgressType.Await;
        return unit is not null;
    }

    /// <summary>Seconds left by now.</summary>
    public static bool TryGetLeftDuration(int id, out int duration)
    {
        // With 90 seconds saved 30.7 seconds ago, 30 whole ones are taken off and 60 remain. A
        // finished unit gives 0 and still true.
        duration = TryGetData(id, out var unit) ? CountdownClock.SecondsLeft(unit.LeftDuration, unit.SavedLastTime) : 0;
        return unit is not null;
    }

    public static bool TryGetData(int id, [NotNullWhen(true)] out CraftSaveUnit? unit)
    {
        unit = Units.Find(unit => unit.ID == id);
        return unit is not null;
    }

    /// <summary>
    /// For changes, where a missing unit is logged as an error; the TryGet methods stay silent
    /// about it.
    /// </summary>
    private static bool TryFind(int id, [NotNullWhen(true)] out CraftSaveUnit? unit)
    {
        if (TryGetData(id, out unit))
            return true;

        GameStatics.World.Log.Error("Craft save data search failed!");
        return false;
    }
}
