/*
 * Keeps the collider and the walkable area in step with the fence: a broken or opened fence lets
 * walkers through, a restored one stops them again.
 */
namespace Game.Entity;

/// <summary>Blocks the way for as long as the fence stands.</summary>
public sealed class ColliderFenceView : FenceView
{
    [Authored, FillsItself] private readonly Collider _collider = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnFullDestruct += Release;
        Model.OnRescan += Release;
        Model.OnRestored += Block;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnFullDestruct -= Release;
        Model.OnRescan -= Release;
        Model.OnRestored -= Block;
    }

    private void Release()
    {
        // Taken while the collider is still on, so the rescan covers the area it blocked.
        var bounds = _collider.Bounds;
        _collider.Enabled = false;
        AIHandler.Rescan(bounds);
    }

    private void Block()
    {
        // Must be on before the rescan, or the way would be scanned as open.
        _collider.Enabled = true;
        AIHandler.Rescan(_collider.Bounds);
    }
}
