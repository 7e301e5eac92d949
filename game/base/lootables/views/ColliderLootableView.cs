namespace Game.Entity;

/// <summary>Switches the lootable's collider off, and frees the ways through it, once it is broken.</summary>
public sealed class ColliderLootableView : LootableView
{
    /// <summary>The lootable's own colliders, and any others that are to go when it breaks.</summary>
    [Authored, FillsItself] private readonly List<Collider> _col = [];

    public override void OnSubscribeEvents()
    {
        Model.OnHealthOver += ClearWay;
        Model.OnImmediatelyDestroy += ClearWay;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnHealthOver -= ClearWay;
        Model.OnImmediatelyDestroy -= ClearWay;
    }

    private void ClearWay()
    {
        foreach (var collider in _col)
        {
            AIHandler.Rescan(collider.Bounds);
            collider.Enabled = false;
        }
    }
}
