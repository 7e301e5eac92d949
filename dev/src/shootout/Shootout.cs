using System.Globalization;
using Dev.Benches;
using Game.Events;

namespace Dev;

/// <summary>
/// Compares the kinds of turret that a site offers. Each stands there alone while the enemies of the last wave of each side come in
/// an even stream; whoever reaches the motorbike is taken away after a while, as the player would do it.
/// </summary>
public sealed class Shootout
{
    private const float Frame = 1f / 30;

    private const float StreamSeconds = 180, SecondsPerEnemy = 1, SecondsAtMotorbike = 3;

    /// <summary>In which shots and what they leave on the ground come to an end.</summary>
    private const float BreakSeconds = 8;

    private readonly World _world = GameSetup.Start("build_yard", GameSetup.IsInGame);
    private readonly Dictionary<BaseEnemyModel, int> _health = [];
    private readonly List<Territory> _sides = [];
    private int _taken;

    private Shootout()
    {
        // Nobody else fights, and nothing stops the clock.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsLevelUpSystemAvailable = false };
        _world.Objects.Find<LocalAdNetwork>(includeInactive: true)?.HasInterstitials = false;
        _world.Objects.Find<CharacterController>()!.Object.SetActive(false);
        _world.Objects.FindAll(_sides);
    }

    /// <summary>The command: returns the program's exit code.</summary>
    /// <param name="wanted">Names of sites; none means all.</param>
    public static int Run(string[] wanted)
    {
        new Shootout().Compare(wanted);
        return 0;
    }

    private void Compare(string[] wanted)
    {
        var sites = new List<UpgradePointController>();
        _world.Objects.FindAll(sites, includeInactive: true);
        Console.WriteLine($"{"",-25}{string.Concat(_sides.Select((side, i) => $"{side.Object.Name} {i + 1}".PadLeft(9)))}{"mean",9}");

        foreach (var site in sites.Where(site => wanted.Length == 0 || wanted.Contains(site.Data.Name)))
        {
            var results = site.Data.TurretDatas.ConvertAll(kind => (Kind: kind, Sides: Try(kind, site)));
            var best = results.Max(result => result.Sides.Average());

            foreach (var (kind, sides) in results)
            {
                var figures = sides.Append(sides.Average()).Select(figure => figure.ToString("0.0", CultureInfo.InvariantCulture).PadLeft(9));
                Console.WriteLine($"{site.Data.Name} {kind.Name,-18}{string.Concat(figures)}{Math.Round(100 * sides.Average() / best),5} %");
            }
        }
    }

    /// <summary>The health that a turret takes from each side's enemies in a second. At each side it is one level higher.</summary>
    private List<double> Try(BaseTurretData kind, UpgradePointController site)
    {
        var stand = TurretStand.Place(_world, site.Transform.Position);
        stand.Transform.Rotation = site.Object.Find("Stand/Orientation")!.Transform.Rotation;

        var results = _sides.Select((side, i) =>
        {
            stand.Build(kind, level: i + 1);
            return Stream(side);
        }).ToList();

        stand.Clear();
        stand.Object.Destroy();
        return results;
    }

    private double Stream(Territory side)
    {
        var wave = side.GetEnemyWaveBy(side.LastWaveIndex).LevelData.WaveCondition.EnemyWaves[^1];
        var enemies = wave.EnemyBundle.SelectMany(bundle => Enumerable.Repeat(bundle.Data, bundle.Count)).ToList();
        new RandomSource(1).Shuffle(enemies);
        var places = new List<SpawnPoint>();
        side.Object.GetAllInChildren(places);
        _taken = 0;

        for (var i = 0; i < StreamSeconds / SecondsPerEnemy; i++)
        {
            Send(enemies[i % enemies.Count], places[2 * i % places.Count]);
            Pass(SecondsPerEnemy);
        }

        var result = _taken / StreamSeconds;
        var left = new List<ZombieController>();
        _world.Objects.FindAll(left);
        left.ForEach(enemy => enemy.ImmediatelyRemove());
        Pass(BreakSeconds);
        return result;
    }

    private void Send(EnemyData data, SpawnPoint place) => EventHolder<PoolEvents.Enemy.OnEnemyRequest>.CallEvent(new(data.Type, answer =>
    {
        var enemy = (ZombieController)answer!;
        var model = enemy.Get<StateSwitcherEnemyView>()!.Model;

        // Enemies come from their pools again and again.
        if (_health.TryAdd(model, 0))
        {
            model.OnHealthUpdate += (_, left) => (_taken, _health[model]) = (_taken + _health[model] - left, left);
            model.OnTargetDetermination += () => TakeAway(enemy, new PresentUse(enemy.Object));
        }

        _health[model] = data.Health;
        enemy.SetData(data);
        enemy.Activate();
        enemy.SetAt(place.GetSpawnPosition, place.GetSpawnDirection);
        enemy.WaveAttackSpawn();
    }));

    private void TakeAway(ZombieController enemy, PresentUse life) => _world.Tweens.Call(SecondsAtMotorbike, () =>
    {
        if (!life.IsOver)
            enemy.ImmediatelyRemove();
    });

    private void Pass(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += Frame)
            _world.Step(Frame);
    }
}
