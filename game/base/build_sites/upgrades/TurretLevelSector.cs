namespace Game.Entity;

/// <summary>One level's part of the ring round a turret's badge.</summary>
public sealed class TurretLevelSector : Component
{
    [Authored, FillsItself] private readonly Image _sectorImage = null!;

    public void SetColor(Color color) => _sectorImage.Color = color;
}
