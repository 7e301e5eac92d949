namespace Game.Entity;

/// <summary>Turns the colt's head and tips each barrel. For a reload only the barrels return to rest.</summary>
public sealed class RotationColtView : BaseRotatorTurretView
{
    [Authored, FillsItself] private readonly HorizontalTurretRotator _horizontal = null!;
    [Authored, FillsItself] private readonly List<VerticalTurretRotator> _verticals = [];

    protected override BaseTurretRotator[] GetRotators() => [_horizontal, .. _verticals];

    protected override void OnReloadStart()
    {
        foreach (var barrel in _verticals)
            barrel.RotateToDefault();
    }
}
