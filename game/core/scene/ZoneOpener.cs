namespace Game.Entity;

/// <summary>Frees a blocked area for walking once a big lootable is destroyed.</summary>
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
