namespace Game.Entity;

/// <summary>Starts its group when the lootable on its object is broken.</summary>
public sealed class DestroyTutorialActivator : BaseTutorialActivator
{
    [Authored, FillsItself] private readonly LootableController _lootable = null!;

    protected override void OnEnable() => _lootable.OnDestroyed += ActivateTutorial;

    protected override void OnDisable() => _lootable.OnDestroyed -= ActivateTutorial;
}
