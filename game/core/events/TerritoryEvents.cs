/*
 * Announces territory attacks and tile changes; only positioning carries data, a place and an
 * orientation.
 */
namespace Game.Events;

public static class TerritoryEvents
{
    public sealed record OnTerritoryAttack;
    public sealed record OnTilePositioning(Vector3 Position, Vector3 Orientation);
    public sealed record OnTileActivate;
    public sealed record OnTileDeactivate;
}
