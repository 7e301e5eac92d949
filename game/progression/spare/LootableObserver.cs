namespace Game.Entity;

/// <summary>Shows its target when the lootable on its object is broken.</summary>
public sealed class LootableObserver : BaseObserver
{
    [Authored, FillsItself] private readonly LootableController _lootable = null!;

    protected override void OnEnable() => _lootable.OnDestroyed += Observe;

    protected override void OnDisable() => _lootable.OnDestroyed -= Observe;
}
