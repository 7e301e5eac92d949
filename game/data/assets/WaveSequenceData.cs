namespace Game.Data;

/// <summary>An attack on the player's base: the waves that follow each other, and the power that it takes to ask for them.</summary>
public sealed class WaveSequenceData : Asset, IChecked
{
    [Authored]
    public WaveCondition WaveCondition { get; private set; } = new();

    /// <summary>How many enemies there are to kill.</summary>
    public int GeneralWaveCapacity => WaveCondition.EnemyWaves.Sum(wave => wave.EnemyBundle.Sum(bundle => bundle.Count));

    public bool TryGetWaveAt(int index, out EnemyWave wave)
    {
        var waves = WaveCondition.EnemyWaves;
        wave = index < waves.Count ? waves[index] : default;
        return index < waves.Count;
    }

    /// <summary>How many come of each type, in the order in which they are first met. Each type is shown by its configured enemy.</summary>
    public List<ZombieGroup> GetEnemiesWaveInf()
    {
        var enemies = GameConfig.Instance.Enemy.General;

        return [.. WaveCondition.EnemyWaves
            .SelectMany(wave => wave.EnemyBundle)
            .GroupBy(bundle => bundle.Data.Type, bundle => bundle.Count)
            .Select(type => (Data: enemies.GetEnemyBy(type.Key), Count: type.Sum()))
            .Where(group => group is { Data: not null, Count: > 0 })
            .Select(group => new ZombieGroup(group.Data!, group.Count))];
    }

    public void Set(WaveCondition condition) => WaveCondition = condition;

    void IChecked.Check(ContentCheck check) => check.That(GeneralWaveCapacity > 0, "WaveCondition.EnemyWaves", "have to bring an enemy, or nobody can win them.");
}

[NotBelow0]
public sealed record WaveCondition
{
    [Authored] private readonly List<EnemyWave> _enemyWaves = [];

    public List<EnemyWave> EnemyWaves => _enemyWaves;

    /// <summary>The player can start the attack once the character is this powerful.</summary>
    [Authored]
    public int RequiredPower { get; init; }
}

/// <summary>Enemies that appear one after the other; times in seconds.</summary>
[NotBelow0]
public readonly record struct EnemyWave(List<EnemyBundle> EnemyBundle, float DelayPerUnit, float DelayBeforeNext);

[NotBelow0]
public readonly record struct EnemyBundle(int Count, EnemyData Data);

/// <summary>How many enemies of a type an attack brings.</summary>
public sealed record ZombieGroup(EnemyData Data, int Count);
