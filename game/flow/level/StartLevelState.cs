/*
 * Reads the saved territory and wave, sets up the territories and the start tile from them, and
 * leaves within the same Enter.
 */
using Game.Events;

namespace Game.Core;

/// <summary>Prepares the territory whose turn it is, and goes on to free play at once.</summary>
public sealed class StartLevelState(LevelSMController levelController, TerritoryContainer territoryContainer) : BaseLevelState(levelController)
{
    public override void Enter()
    {
        // PlayerSMController answers this event by switching the input on.
        EventHolder<LevelEvents.OnLevelStart>.CallEvent(new());
        var (territoryIndex, waveIndex) = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);
        territoryContainer.InitializeTerritories(territoryIndex, waveIndex);

        // The lookup fails when all territories are free, as the saved index then lies right
        // behind the last one. No wave is left to start, so the tile is switched off.
        if (territoryContainer.TryGetTerritoryBy(territoryIndex, out var territory))
        {
            territory.Init(waveIndex);
            EventHolder<TerritoryEvents.OnTilePositioning>.CallEvent(new(territory.StartWaveTile.Position, territory.StartWaveTile.Forward));
        }
        else
        {
            EventHolder<TerritoryEvents.OnTileDeactivate>.CallEvent(new());
        }

        levelController.SetState(LevelType.Process);
    }
}
