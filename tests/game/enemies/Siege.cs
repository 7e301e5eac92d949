using System.Numerics;
using Engine;
using Entities.Areas;
using Game.Entity;
using Game.Events;
using Tests.Core;
using Tests.People;

namespace Tests.Enemies;

/// <summary>
/// The demo scene "siege" without a window: a crowd that climbs, walks, fights, is shot and dies, while the
/// player runs to and fro among them. Everybody has to do something at any time.
/// </summary>
public sealed class Siege : IDisposable
{
    /// <summary>Whoever gets nowhere for so long is stuck.</summary>
    private const float Patience = 30;

    /// <summary>Seconds from a shot to the end of the area that it leaves.</summary>
    private const float LongestAftermath = 9;

    /// <summary>What one may do on the spot.</summary>
    private static readonly string[] Occupations = ["TargetAttack", "CharacterAttack", "Await", "Death"];

    private readonly int _seed;
    private readonly GameRun _run;
    private readonly EndlessWave _wave;
    private readonly CharacterController _character;
    private readonly CharacterModel _player;
    private readonly List<WaveEvents.OnEnemyKilled> _kills;
    private readonly Dictionary<IWaveSpawner, (Vector3 Place, double Since)> _whereabouts = [];
    private readonly CompanionWatch _companions;
    private Vector3 _stick;

    public Siege(int seed, int crowd)
    {
        _seed = seed;
        _run = new GameRun(firstStop: "siege", seed: seed);
        _run.Until(() => _run.Scene == "siege");
        _run.Step();
        _kills = GameRun.Hear<WaveEvents.OnEnemyKilled>();
        _wave = _run.Find<EndlessWave>();
        (_wave.Crowd, _wave.SecondsPerEnemy) = (crowd, 0.1f);
        _run.Find<Hail>().SecondsPerShot = 0.1f;
        _character = _run.Get<CharacterController>();
        _player = _character.Get<StateSwitcherCharacterView>()!.Model;
        _companions = new CompanionWatch(_run.Find<Garrison>(), seed);
    }

    public int Kills => _kills.Count;

    public IEnumerable<int> CompanionAttacks => _companions.Attacks;

    public void Run(float seconds)
    {
        for (var frames = seconds / TestWorld.Frame; frames > 0; frames--)
        {
            if (_run.World.Time.Frame % 90 == 0)
                _stick = new Vector3(_run.World.Random.Range(-1f, 1), 0, _run.World.Random.Range(-1f, 1)).Direction();

            _character.CharacterInput(_stick, 1);
            _player.ResetHealth();
            _run.Step();
            _companions.Look();

            if (_run.World.Time.Frame % 30 == 0)
                LookForStragglers();
        }
    }

    /// <summary>Takes all turrets away until their last shots have ended, and fails if a slow-down or a boost is left.</summary>
    public void HoldTruce()
    {
        var (turrets, hail) = (_run.Find<TurretShuffle>(), _run.Find<Hail>());
        turrets.Enabled = hail.Enabled = false;
        Run(LongestAftermath);

        var affected = _wave.Present.Select(enemy => ((Component)enemy).Get<StateSwitcherEnemyView>()!.Model)
            .Count(enemy => enemy.IsSlowDown || (!enemy.IsDead && enemy.BoostHandler.TryGetBoostBy(BoostType.DamageReceive, out _)));

        Assert.True(affected == 0, $"Seed {_seed}: {affected} zombies are still slowed or weakened.");
        Assert.False(_character.GetBoost.TryGetBoostBy(BoostType.Damage, out _), $"Seed {_seed}: the player is still boosted.");
        Assert.Null(_run.World.Objects.Find<BaseArea>());
        turrets.Enabled = hail.Enabled = true;
    }

    /// <summary>Components of the level, in pools or not. Orbs are left out: their number follows the kills of the last 20 seconds.</summary>
    public int CountParts()
    {
        var parts = new List<Component>();

        foreach (var root in _run.World.Objects.Current.Roots)
            root.GetAllInChildren(parts, includeInactive: true);

        return parts.Count(part => part.Object.GetInParents<Game.Core.ExperienceEntity>(includeInactive: true) is null);
    }

    public void Dispose()
    {
        Assert.True(!_run.Errors.Any(), $"Seed {_seed}: {string.Join("; ", _run.Errors.Take(5))}");
        _run.Dispose();
    }

    private void LookForStragglers()
    {
        var now = _run.World.Time.Now;

        foreach (var enemy in _wave.Present)
        {
            var place = enemy.GetPosition();
            var state = ((Component)enemy).Get<StateSwitcherEnemyView>()!.CurrentState!.GetType().Name;

            if (!_whereabouts.TryGetValue(enemy, out var last) || Vector3.Distance(last.Place, place) > 0.5f || Array.Exists(Occupations, state.StartsWith))
                _whereabouts[enemy] = (place, now);
            else if (now - last.Since > Patience)
                Assert.Fail($"Seed {_seed}, second {now:0}: {enemy} is stuck at {place.X:0.0}, {place.Z:0.0} in {state}.");
        }
    }
}
