namespace Game.Entity;

/// <summary>Switches barriers off once the lootable on its object is broken.</summary>
public sealed class ZoneOpener : Component
{
    [Authored] private readonly List<SceneObject> _objectsToDeactivate = [];
    [Authored, FillsItself] private readonly LootableController _lootable = null!;

    protected override void OnEnable() => _lootable.OnDestroyed += Open;

    protected override void OnDisable() => _lootable.OnDestroyed -= Open;

    private void Open()
    {
        foreach (var barrier in _objectsToDeactivate)
            barrier.SetActive(false);
    }
}
