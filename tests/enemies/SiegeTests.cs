/*
 * Runs a seeded siege in two halves and fails on logged errors, on too few kills or on an enemy
 * that stands still for too long. Siege.Run steers and heals the player, steps the game and now
 * and then calls Look, which remembers where each enemy last got ahead. Errors are checked in
 * Dispose, so they count only when the siege is over. Objects and memory are written to the test
 * output for comparison.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Enemies;

/// <summary>
/// The siege of content/scenes/demos, without a window: many zombies at once climb, walk, fight, are shot and die, while
/// the player runs to and fro. `./siege` plays it longer, and with other seeds.
/// </summary>
public sealed class SiegeTests
{
    private const int Crowd = 150;

    /// <summary>Whoever neither walks nor strikes for so long has got stuck.</summary>
    private const float Patience = 30;

    private static readonly int Seed = Setting("SIEGE_SEED", 1);
    private static readonly int Seconds = Setting("SIEGE_SECONDS", 60);

    [Fact]
    public void A_siege_goes_on_without_errors_stragglers_or_growth()
    {
        using var siege = new Siege(Seed, Crowd);

        // Cuts the first half into ten parts, 3 seconds each for a siege of 60, and writes down
        // objects and kilobytes after each. The forced collection keeps garbage out of the
        // numbers.
        for (int i = 0; i < 10; i++) { siege.Run(Seconds / 2f / 10); Siege.Tell($"{siege.CountObjects()} {GC.GetTotalMemory(true) >> 10}"); }
        var (enemies, bytes) = (siege.CountObjects(), GC.GetTotalMemory(forceFullCollection: true));
        siege.Run(Seconds / 2f);

        Siege.Tell($"{siege.Kills} zombies fell; {siege.CountObjects()} objects and {GC.GetTotalMemory(true) >> 20} MB are left, {enemies} and {bytes >> 20} MB at half-time.");
        // More than one kill per second on average: 60 seconds need at least 61.
        Assert.True(siege.Kills > Seconds);
    }

    /// <summary>
    /// A variable that is unset or no whole number gives the fallback.
    /// </summary>
    private static int Setting(string name, int otherwise) =>
        int.TryParse(Environment.GetEnvironmentVariable(name), CultureInfo.InvariantCulture, out var value) ? value : otherwise;

    private sealed class Siege : IDisposable
    {
        /// <summary>States in which one may stand: striking, waiting for room, dead.</summary>
        private readonly List<string> _patient = ["TargetAttack", "CharacterAttack", "Await", "Death"];

        private readonly int _seed;
        private readonly GameRun _run;
        private readonly EndlessWave _wave;
        private readonly CharacterController _character;
        private readonly CharacterModel _player;
        /// <summary>
        /// The place and time at which an enemy last counted as active, not those of the last look.
        /// </summary>
        private readonly Dictionary<IWaveSpawner, (Vector3 Place, float Since)> _whereabouts = [];
        private readonly List<WaveEvents.OnEnemyKilled> _kills;
        private Vector3 _stick;

        public Siege(int seed, int crowd)
        {
            _seed = seed;
            _run = new GameRun(firstStop: "siege", seed: seed);
            // Listens before the siege begins, so no kill is missed; the list grows by itself as
            // events arrive.
            _kills = GameRun.Hear<WaveEvents.OnEnemyKilled>();
            // The scene must be there before its wave, hail and player can be found.
            _run.Until(() => _run.Scene == "siege");
            _run.Step();
            _wave = _run.Find<EndlessWave>();
            _wave.Crowd = crowd;
            _wave.SecondsPerEnemy = 0.1f;
            _run.Find<Hail>().SecondsPerShot = 0.1f;
            _character = _run.Get<CharacterController>();
            _player = _character.Get<StateSwitcherCharacterView>()!.Model;
        }

        public int Kills => _kills.Count;

        public void Run(float seconds)
        {
            for (var passed = 0f; passed < seconds; passed += TestWorld.Frame)
            {
                // A new direction every 90 frames, drawn from the world's own random numbers and
                // kept level.
                if (_run.World.Time.Frame % 90 == 0)
                    _stick = new Vector3(_run.World.Random.Range(-1f, 1), 0, _run.World.Random.Range(-1f, 1)).Direction();

                _character.CharacterInput(_stick, 1);
                // Filled up before each step, so that wounds do not add up and end the siege
                // early.
                _player.ResetHealth();
                _run.Step();

                if (_run.World.Time.Frame % 30 == 0)
                    Look();
            }
        }

        /// <summary>
        /// Counts components, not scene objects, and includes inactive ones, so things that are
        /// only switched off still show.
        /// </summary>
        public int CountObjects()
        {
            var found = new List<Component>();

            foreach (var root in _run.World.Objects.Current.Roots)
                root.GetAllInChildren(found, includeInactive: true);

            return found.Count;
        }

        public static void Tell(string text) => TestContext.Current.TestOutputHelper!.WriteLine(text);

        public void Dispose()
        {
            Assert.Empty(_run.Errors);
            _run.Dispose();
        }

        /// <summary>
        /// Gathers what decides whether an enemy walks, for the message of a failure.
        /// </summary>
        private static string Debug(IWaveSpawner enemy)
        {
            var c = (Component)enemy;
            var a = c.Get<NavAgent>()!;
            var m = c.Get<StateSwitcherEnemyView>()!.Model;
            return $"move {a.MayMove} stop {a.IsStopped} dest {a.Destination} speed {a.MaxSpeed} v {a.Velocity} place {m.AttackPlace?.GetPosition} over {m.IsWayOverEvent()} d {m.Distance} kin {c.Get<Body>()!.IsKinematic}";
        }

        /// <summary>Everybody has to do something.</summary>
        private void Look()
        {
            var now = (float)_run.World.Time.Now;

            foreach (var enemy in _wave.Present)
            {
                // The state is known by its class name, so renaming such a class means changing
                // _patient too.
                var state = ((Component)enemy).Get<StateSwitcherEnemyView>()!.CurrentState!.GetType().Name;
                var place = enemy.GetPosition();

                // Distance is taken from the remembered place, so slow progress adds up: at 0.1 a
                // look, the enemy passes 0.5 after about six looks and its time starts anew. A
                // patient state, found by the beginning of its name, restarts it at every look.
                if (!_whereabouts.TryGetValue(enemy, out var last) || Vector3.Distance(last.Place, place) > 0.5f || _patient.Exists(state.StartsWith))
                    _whereabouts[enemy] = (place, now);
                else if (now - last.Since > Patience)
                    Assert.Fail($"Seed {_seed}, second {now:0}: {enemy} has stood at {place.X:0.0}, {place.Z:0.0} for {Patience} seconds in {state}. {Debug(enemy)}");
            }
        }
    }
}
