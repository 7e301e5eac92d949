namespace Game.Core;

/// <summary>Corrects a saved territory or wave that the level doesn't have. It would count waves as won that were never fought.</summary>
internal static class SavedWave
{
    public static void Correct(TerritoryContainer territories, TaskController tasks)
    {
        if (territories.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory))
        {
            if (TerritorySaveHandler.WaveIndex > territory.LastWaveIndex)
                TerritorySaveHandler.SaveWave(territory.LastWaveIndex);
        }
        else if (TerritorySaveHandler.TerritoryIndex > territories.Count)
        {
            // The index right behind the last territory says that all are free. A greater one is corrupt, so the tasks decide.
            ContinueWithNextTask(territories, tasks);
        }
    }

    private static void ContinueWithNextTask(TerritoryContainer territories, TaskController tasks)
    {
        if (tasks.Tasks.Skip(tasks.CurrentTaskIndex).OfType<CompleteEnemyWaveTask>().FirstOrDefault() is { } next
            && territories.TryFindWave(next.Wave, out var territoryIndex, out var waveIndex))
        {
            TerritorySaveHandler.Save(territoryIndex, waveIndex);
        }
    }
}
