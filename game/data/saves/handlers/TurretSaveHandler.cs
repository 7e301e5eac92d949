using System.Diagnostics.CodeAnalysis;

namespace Game;

/// <summary>Remembers the build sites. During a raid these are the raid's.</summary>
public static class TurretSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    /// <summary>A turret is away, because its upgrade is under way or not claimed yet.</summary>
    public static bool IsAnyUpgrading => Units.Exists(static unit => unit.ProgressType is TurretProgressType.Upgrade or TurretProgressType.UpgradeClaim);

    private static List<TurretSaveUnit> Units =>
        (SaveHandlers.IsRaid ? _saveLoadSystem.RaidData.Turret : _saveLoadSystem.Data.Turret).turretSaveUnits;

    public static void Initialize(ISaveLoadSystem saveLoadSystem) => _saveLoadSystem = saveLoadSystem;

    public static void Add(TurretSaveUnit unit)
    {
        Units.Add(unit);
        _saveLoadSystem.SavePlace();
    }

    public static bool TryGetData(int id, [NotNullWhen(true)] out TurretSaveUnit? unit)
    {
        // Running timers ask in every frame, and a lambda would be garbage.
        foreach (var saved in Units)
        {
            if (saved.ID != id)
                continue;

            unit = saved;
            return true;
        }

        unit = null;
        return false;
    }

    public static void UpgradeComplete(int id)
    {
        if (!TryGetData(id, out var unit))
            return;

        unit.ProgressType = TurretProgressType.Complete;
        unit.UpgradeIndex++;
        _saveLoadSystem.SavePlace();
    }

    /// <summary>Sets the seconds left.</summary>
    public static void SetTurretTargetDuration(int id, int duration)
    {
        if (!TryFind(id, out var unit))
            return;

        (unit.LeftDuration, unit.SavedLastTime) = (duration, GameStatics.Now);
        _saveLoadSystem.SavePlace();
    }

    /// <summary>Sets how much of a resource is still to be paid.</summary>
    public static void SetTurretTargetResources(int id, int resourceId, int currentProgress)
    {
        if (!TryFind(id, out var unit))
            return;

        if (unit.LeftedResources.Find(left => left.ID == resourceId) is not { } resource)
        {
            GameStatics.World.Log.Error("Resource progress data search failed!");
            return;
        }

        resource.SetCount(currentProgress);
        _saveLoadSystem.SavePlace();
    }

    public static void SetTurretIndex(int id, int turretIndex)
    {
        if (!TryFind(id, out var unit))
            return;

        unit.TurretIndex = turretIndex;
        _saveLoadSystem.SavePlace();
    }

    public static void SetProgressType(int id, TurretProgressType progressType)
    {
        if (!TryFind(id, out var unit))
            return;

        // A build or an upgrade counts from here, until its timer saves the first second.
        (unit.ProgressType, unit.SavedLastTime) = (progressType, GameStatics.Now);
        _saveLoadSystem.SavePlace();
    }

    private static bool TryFind(int id, [NotNullWhen(true)] out TurretSaveUnit? unit)
    {
        if (TryGetData(id, out unit))
            return true;

        GameStatics.World.Log.Error("Turret save data search failed!");
        return false;
    }
}
