namespace Game.Entity;

/// <summary>A placed turret, as its build site sees it.</summary>
public interface ITurret
{
    /// <summary>The controller, through which the scene object can be copied or destroyed.</summary>
    Component GetMono();

    /// <summary>Puts the turret at the origin of a marker's parent, turned like the marker unless its data blocks that.</summary>
    void SetToLocal(Transform parent);

    /// <summary>Shows the turret's range for a few seconds.</summary>
    void DemonstateVisionZone();

    /// <summary>Hands over the values of a level. Data of another kind is ignored, and the magazine stays as it is.</summary>
    void UpgradeData(GeneralTurretData? data);
}
