using Game.Events;

namespace Dev.Journeys;

/// <summary>
/// Tells how hard each wave was: the power that it was begun with and the one that it asks for, how often it was lost, and how low the
/// health of motorbike and survivor fell.
/// </summary>
public sealed class WaveWatch
{
    private readonly SortedDictionary<string, Tally> _waves = [];
    private Tally? _fought;

    /// <summary>With the name of the wave.</summary>
    public event Action<string>? Begun;

    /// <summary>The present wave, if any, has not been lost yet.</summary>
    public bool IsFirstTry => _fought is not { Defeats: > 0 };

    public IEnumerable<string> Lines => _waves.Select(entry =>
        $"{entry.Key}: {entry.Value.Seconds:0} s with power {entry.Value.Power} of {entry.Value.RequiredPower}, lost {entry.Value.Defeats} times, "
        + $"motorbike down to {entry.Value.Motorbike:0} %, survivor to {entry.Value.Survivor:0} %");

    /// <summary>Call it after each start's first frame, in which the game clears the bus.</summary>
    public void Watch(Session session)
    {
        _fought = null;
        session.Stepped += seconds => _fought?.Seconds += seconds;

        new Listeners()
            .On<WaveEvents.OnLevelDefenceEnter>(_ => Begin(session))
            .On<LevelEvents.OnLoseEnter>(_ => _fought?.Defeats += 1)
            .On<WaveEvents.OnLevelDefenceExit>(_ => _fought = null)
            .Add();
    }

    private void Begin(Session session)
    {
        session.Find<TerritoryContainer>()!.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out var territory);
        var wave = territory!.GetEnemyWaveBy(TerritorySaveHandler.WaveIndex).LevelData;
        _waves.TryAdd(wave.Name, new Tally { Power = CharacterSaveHandler.GetPower, RequiredPower = wave.WaveCondition.RequiredPower });
        _fought = _waves[wave.Name];
        Begun?.Invoke(wave.Name);

        var (motorbike, survivor) = (session.Find<MotorbikeView>()!.Model, session.Find<CharacterView>()!.Model);
        motorbike.OnHealthUpdate -= OnMotorbikeHurt;
        motorbike.OnHealthUpdate += OnMotorbikeHurt;
        survivor.OnDamaged -= OnSurvivorHurt;
        survivor.OnDamaged += OnSurvivorHurt;
    }

    private void OnMotorbikeHurt(float percentage) => _fought?.Motorbike = Math.Min(_fought.Motorbike, percentage);

    private void OnSurvivorHurt(int health, int most) => _fought?.Survivor = Math.Min(_fought.Survivor, health * 100f / most);

    /// <summary>All attempts at one wave. Health is the lowest, in per cent.</summary>
    private sealed class Tally
    {
        public required int Power { get; init; }

        public required int RequiredPower { get; init; }

        public float Seconds { get; set; }

        public int Defeats { get; set; }

        public float Motorbike { get; set; } = 100;

        public float Survivor { get; set; } = 100;
    }
}
