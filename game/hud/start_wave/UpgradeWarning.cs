namespace Game.UI;

/// <summary>Warns beside the start of a wave that a turret is away until its upgrade is claimed.</summary>
public sealed class UpgradeWarning : Component
{
    [Authored] private readonly SceneObject _note = null!;

    protected override void OnFrame() => _note.SetActive(TurretSaveHandler.IsAnyUpgrading);
}
