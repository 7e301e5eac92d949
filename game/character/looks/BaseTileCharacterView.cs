/*
 * Takes the ring off its parent for the length of a fight and lays it on the ground at the end of
 * each frame, so that it follows the character's place but not his turning. Show starts that
 * routine and Hide ends it, with _following as the mark that the ring is out. OnInitializing must
 * come first, because the later steps rely on the parent and the offset that it records.
 */
namespace Game.Entity;

/// <summary>Shows how far his gun reaches while he fights: a ring that follows him and lies on the ground.</summary>
public abstract class BaseTileCharacterView : CharacterView
{
    [Authored, FillsItself] private readonly VisionZoneController _tile = null!;

    private Transform _parent = null!;
    private Vector3 _offset;
    private Routine? _following;

    protected VisionZoneController Tile => _tile;

    private static CharacterTileConfig Settings => GameConfig.Instance.Character.Tile;

    public override void OnInitializing()
    {
        _parent = _tile.Transform.Parent!;
        // A distance in world space, taken once, so it doesn't turn with the parent later.
        _offset = _tile.Transform.Position - _parent.Position;
        _tile.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStateEnter += Show;
        Model.OnAttackStateExit += Hide;
        Model.OnHealthOver += Hide;
        Model.OnWeaponUpdated += OnWeaponUpdated;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAttackStateEnter -= Show;
        Model.OnAttackStateExit -= Hide;
        Model.OnHealthOver -= Hide;
        Model.OnWeaponUpdated -= OnWeaponUpdated;
        // Whoever unsubscribes in mid-fight misses the exit event, so the routine is ended and the
        // ring given back here.
        Hide();
    }

    protected virtual void OnWeaponUpdated(WeaponData data) => _tile.UpdateMesh(data.AttackTile);

    protected virtual void Show()
    {
        _tile.Activate();
        _tile.Appear();
        _tile.StartRotateAround();
        _following = Run(Follow());
    }

    private void Hide()
    {
        // The end of the fight and his death can both lead here; the second call finds null and
        // does nothing.
        if (_following is null)
            return;

        // Stopped before the ring gets its parent back, so that Follow can't move it any more.
        Stop(_following);
        _following = null;
        _tile.Transform.SetParent(_parent);
        _tile.CompleteRotateAround();
        _tile.Disappear(_tile.Deactivate);
    }

    private IEnumerator<Wait> Follow()
    {
        _tile.Transform.SetParent(null);

        while (true)
        {
            yield return Wait.EndOfFrame;
            LieOnGround();
        }
    }

    private void LieOnGround()
    {
        // If the ray finds no ground, the ring keeps this height. With ground at 2 and a YOffset
        // of 0.1 it lies at 2.1.
        var place = _parent.Position + _offset;

        // The ray starts half a metre up, because his feet are exactly at ground level.
        if (World.Physics.Ray(Transform.Position + (Vector3.UnitY / 2), -Vector3.UnitY, float.PositiveInfinity, Settings.GroundLayer, out var hit))
            place.Y = hit.Point.Y + Settings.YOffset;

        _tile.Transform.Position = place;
    }
}
