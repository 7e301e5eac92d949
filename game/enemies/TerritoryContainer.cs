using System.Diagnostics.CodeAnalysis;

namespace Game.Entity;

/// <summary>The territories of a level, in the order in which they are freed. Saves keep the places in this list.</summary>
public sealed class TerritoryContainer : Component
{
    [Authored, FillsItself] private readonly List<Territory> _territories = [];

    public void InitializeTerritories(int territoryIndex, int waveIndex) { }

    public bool TryGetTerritoryBy(int index, [NotNullWhen(true)] out Territory? territory)
    {
        territory = index < _territories.Count ? _territories[index] : null;
        return territory.IsAlive();
    }
}
