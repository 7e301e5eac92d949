/*
 * Drives the enemy's tile from the events of the enemy model. Being noticed or aimed at shows the
 * tile and starts a routine that carries it along; losing the target or dying stops the routine
 * and hides it. While shown, the tile is detached from its parent, and _following tells whether
 * that is so.
 */
namespace Game.Entity;

/// <summary>Shows the mark under the enemy. It goes where the enemy goes, but doesn't turn with it.</summary>
public sealed class TileEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly EnemyTileController _tile = null!;

    private Transform _parent = null!;
    private Vector3 _offset;
    private Routine? _following;

    public override void OnInitializing()
    {
        _parent = _tile.Transform.Parent!;
        // Kept in world axes and measured once, before the tile is ever detached, so a turning
        // enemy doesn't swing the tile around.
        _offset = _tile.Transform.Position - _parent.Position;
        _tile.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnNoticed += OnNoticed;
        Model.OnSetAsTarget += OnSetAsTarget;
        Model.OnLostAsTarget += Hide;
        Model.OnDead += Hide;
        Model.OnDamaged += _tile.Hit;
    }

    /// <summary>An enemy that is withdrawn while it is marked takes its mark along.</summary>
    public override void OnInitedDisable()
    {
        // Without this the tile would stay behind in the scene, as it is no longer a child of the
        // enemy while it is shown.
        if (_following is not null)
            Hide();
    }

    private void OnNoticed()
    {
        Show();
        _tile.SetNoticedColor();
        _tile.NoticeRotateAround();
    }

    private void OnSetAsTarget()
    {
        Show();
        _tile.SetTargetColor();
        _tile.TargetRotateAround();
        _tile.Bounce();
    }

    private void Show()
    {
        if (!_tile.Object.IsSwitchedOn)
            _tile.Activate();

        // An enemy that is noticed and then aimed at keeps its one routine; a second would be lost
        // to Hide.
        _following ??= Run(Follow());
    }

    private void Hide()
    {
        // Death can come before the enemy was ever noticed; then there is no routine to stop and
        // no parent to give back.
        if (_following is not null)
        {
            Stop(_following);
            _following = null;
            _tile.Transform.SetParent(_parent);
        }

        _tile.StopAnimationsAround();
        _tile.Deactivate();
    }

    private IEnumerator<Wait> Follow()
    {
        _tile.Transform.SetParent(null);

        while (true)
        {
            // Moves after the physics step, once the enemy has its new position.
            yield return Wait.PhysicsStep;
            _tile.Transform.Position = _parent.Position + _offset;
        }
    }
}
