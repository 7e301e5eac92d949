using System.Diagnostics.CodeAnalysis;
using Game.Events;

namespace Game.Entity;

/// <summary>The territories of a level, in the order in which they are freed. Saves keep the places in this list.</summary>
public sealed class TerritoryContainer : Component
{
    [Authored, FillsItself] private readonly List<Territory> _territories = [];

    /// <summary>Shows the fences as the player left them.</summary>
    public void InitializeTerritories(int territoryIndex, int waveIndex)
    {
        for (var i = 0; i < Math.Min(territoryIndex, _territories.Count); i++)
            _territories[i].RemoveFence();

        if (territoryIndex >= 0 && TryGetTerritoryBy(territoryIndex, out var territory))
            territory.InitFence(waveIndex);
    }

    public bool TryGetTerritoryBy(int index, [NotNullWhen(true)] out Territory? territory)
    {
        territory = index < _territories.Count ? _territories[index] : null;
        return territory.IsAlive();
    }

    public bool TryGetIndexBy(Territory territory, out int index)
    {
        index = Math.Max(_territories.IndexOf(territory), 0);
        return _territories.Contains(territory);
    }

    protected override void OnCreate() => CheatSettings.OnWavesFencesSwitch += OnWavesFencesSwitch;

    protected override void OnEnable() => EventHolder<TaskEvents.Progression.OnWaveCompleteCheck>.AddListener(OnWaveCompleteCheck);

    protected override void OnDisable() => EventHolder<TaskEvents.Progression.OnWaveCompleteCheck>.RemoveListener(OnWaveCompleteCheck);

    protected override void OnDestroy() => CheatSettings.OnWavesFencesSwitch -= OnWavesFencesSwitch;

    private void OnWavesFencesSwitch() => Object.SetActive(!Object.IsSwitchedOn);

    private void OnWaveCompleteCheck(TaskEvents.Progression.OnWaveCompleteCheck e)
    {
        for (var i = 0; e.Data is not null && i < _territories.Count; i++)
        {
            if (!_territories[i].TryGetWaveIndex(e.Data, out var wave))
                continue;

            var (territoryIndex, waveIndex) = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);
            e.Callback?.Invoke(i < territoryIndex || (i == territoryIndex && wave < waveIndex));
            return;
        }
    }
}
