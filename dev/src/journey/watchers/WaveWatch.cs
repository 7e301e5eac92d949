using Game.Events;

namespace Dev.Journeys;

/// <summary>Tells how hard each wave was: how often it was lost, and how low the health of motorbike and survivor fell.</summary>
public sealed class WaveWatch
{
    private readonly SortedDictionary<(int Territory, int Wave), Tally> _waves = [];
    private Tally? _fought;

    public IEnumerable<string> Lines => _waves.Values.Select((wave, index) =>
        $"Wave {index + 1}: {wave.Seconds:0} s, lost {wave.Defeats} times, motorbike down to {wave.Motorbike:0} %, survivor to {wave.Survivor:0} %");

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
        var wave = (TerritorySaveHandler.TerritoryIndex, TerritorySaveHandler.WaveIndex);
        _waves.TryAdd(wave, new Tally());
        _fought = _waves[wave];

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
        public float Seconds { get; set; }

        public int Defeats { get; set; }

        public float Motorbike { get; set; } = 100;

        public float Survivor { get; set; } = 100;
    }
}
