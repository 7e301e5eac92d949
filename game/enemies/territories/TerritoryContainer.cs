/*
 * Maps between territories, their places in the list and the waves they hold, and measures both
 * against the saved progress. InitializeTerritories sets the fences from a saved place. The two
 * TryGet methods translate between place and territory, and TryFindWave searches the territories
 * for a wave. OnWaveCompleteCheck uses that search to answer, through the event's callback,
 * whether a wave already lies behind the player.
 */
using System.Diagnostics.CodeAnalysis;
using Game.Events;

namespace Game.Entity;

/// <summary>The territories of a level, in the order in which they are freed. Saves keep the places in this list.</summary>
public sealed class TerritoryContainer : Component
{
    [Authored, FillsItself] private readonly List<Territory> _territories = [];

    public int Count => _territories.Count;

    /// <summary>Shows the fences as the player left them.</summary>
    public void InitializeTerritories(int territoryIndex, int waveIndex)
    {
        // With a saved index of 2, territories 0 and 1 lose their fences and territory 2 sets its
        // own up by wave. An index equal to Count or beyond it removes every fence and sets up
        // none.
        for (var i = 0; i < Math.Min(territoryIndex, _territories.Count); i++)
            _territories[i].RemoveFence();

        if (territoryIndex >= 0 && TryGetTerritoryBy(territoryIndex, out var territory))
            territory.InitFence(waveIndex);
    }

    /// <summary>
    /// The index must not be negative, since only the upper end is checked here. False also means
    /// that the territory at that place is no longer alive.
    /// </summary>
    public bool TryGetTerritoryBy(int index, [NotNullWhen(true)] out Territory? territory)
    {
        territory = index < _territories.Count ? _territories[index] : null;
        return territory.IsAlive();
    }

    public bool TryGetIndexBy(Territory territory, out int index)
    {
        var found = _territories.IndexOf(territory);
        // An unknown territory gives index 0 along with false, so the index means nothing without
        // the result.
        index = Math.Max(found, 0);
        return found >= 0;
    }

    public bool TryFindWave(WaveSequenceData wave, out int territoryIndex, out int waveIndex)
    {
        for (territoryIndex = 0; territoryIndex < _territories.Count; territoryIndex++)
        {
            if (_territories[territoryIndex].TryGetWaveIndex(wave, out waveIndex))
                return true;
        }

        waveIndex = 0;
        return false;
    }

    /// <summary>
    /// Bound from creation to destruction, not while enabled, because the handler switches this
    /// very object off and must still hear the call that switches it on again.
    /// </summary>
    protected override void OnCreate() => CheatSettings.OnWavesFencesSwitch += OnWavesFencesSwitch;

    protected override void OnEnable() => EventHolder<TaskEvents.Progression.OnWaveCompleteCheck>.AddListener(OnWaveCompleteCheck);

    protected override void OnDisable() => EventHolder<TaskEvents.Progression.OnWaveCompleteCheck>.RemoveListener(OnWaveCompleteCheck);

    protected override void OnDestroy() => CheatSettings.OnWavesFencesSwitch -= OnWavesFencesSwitch;

    private void OnWavesFencesSwitch() => Object.SetActive(!Object.IsSwitchedOn);

    private void OnWaveCompleteCheck(TaskEvents.Progression.OnWaveCompleteCheck e)
    {
        // A wave that belongs to no territory here gets no answer at all: the callback isn't
        // called.
        if (!TryFindWave(e.Data, out var territory, out var wave))
            return;

        var (territoryIndex, waveIndex) = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);
        // Territory counts before wave. With 2 and 1 saved, wave 5 of territory 1 and wave 0 of
        // territory 2 are complete, but wave 1 of territory 2 isn't.
        e.Callback?.Invoke(territory < territoryIndex || (territory == territoryIndex && wave < waveIndex));
    }
}
