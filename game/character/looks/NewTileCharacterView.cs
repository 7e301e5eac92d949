namespace Game.Entity;

/// <summary>Shows the reach of the gun that he holds now, also if he got it while the ring was hidden.</summary>
public sealed class NewTileCharacterView : BaseTileCharacterView
{
    private Model? _currentTile;

    protected override void OnWeaponUpdated(WeaponData data)
    {
        _currentTile = data.AttackTile;
        base.OnWeaponUpdated(data);
    }

    protected override void Show()
    {
        base.Show();
        Tile.UpdateMesh(_currentTile);
    }
}
