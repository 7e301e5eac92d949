/*
 * Plays 1000 random games on small trees of objects and checks after each turn that the hooks of
 * each component form a legal order. A turn is one Act; a hook it triggers may call another Act
 * through Answer. World, random source and witnesses are renewed for each sample, so a seed from a
 * failure message replays its game.
 */
using Engine;

namespace Tests.Objects;

/// <summary>Objects that are switched, moved and destroyed by chance, also by their own hooks.</summary>
public sealed class RandomLifeTests
{
    private const int Samples = 1000;
    private const int MostObjects = 12;
    private const int MostNested = 3;

    private readonly List<Witness> _witnesses = [];
    private TestWorld _world = null!;
    private Random _random = null!;
    private int _nested;

    [Fact]
    public void Hooks_keep_their_order_whatever_happens_inside_them()
    {
        for (var seed = 0; seed < Samples; seed++)
        {
            using var world = new TestWorld(new WorldOptions { ContentFolder = "none" });
            (_world, _random) = (world, new Random(seed));
            _witnesses.Clear();
            Place();

            for (var turn = 0; turn < 30; turn++)
            {
                Act();

                if (turn % 5 == 0)
                    world.Step();

                Assert.All(_witnesses, witness => Assert.True(witness.IsAsItShouldBe, $"Sample {seed}: {witness} has seen {witness.Seen}"));
                Assert.Empty(world.Logged);
            }
        }
    }

    private void Place()
    {
        var placed = new SceneObject(_world.World, $"{_witnesses.Count}");
        _witnesses.Add(placed.Add(new Witness(this)));
        _world.World.Objects.Place(placed);
    }

    private void Act()
    {
        var (one, other) = (Pick(), Pick().Object);

        // A case whose condition fails falls to the default, so switching off or on is the most
        // frequent act.
        switch (_random.Next(8))
        {
            case 0 or 1 when _witnesses.Count < MostObjects:
                Place();
                break;
            case 2:
                one.Enabled = !one.Enabled;
                break;
            // The check on Holds keeps an object from being hung below its own descendant, which
            // SetParent refuses with an exception.
            case 3 when other.IsAlive() && !one.Transform.Holds(other.Transform):
                one.Transform.SetParent(other.Transform);
                break;
            case 4:
                one.Transform.SetParent(null);
                break;
            case 5 when _random.Next(3) == 0:
                one.Object.DestroyNow();
                break;
            case 6 when _random.Next(3) == 0:
                one.Object.Destroy();
                break;
            default:
                one.Object.SetActive(!one.Object.IsSwitchedOn);
                break;
        }
    }

    private Witness Pick() => _witnesses[_random.Next(_witnesses.Count)];

    private void Answer()
    {
        // On average two of three hooks do nothing, and three nested acts are the limit, so the
        // chain of hooks ends.
        if (_nested == MostNested || _random.Next(3) > 0)
            return;

        _nested++;
        Act();
        _nested--;
    }

    private sealed class Witness(RandomLifeTests test) : Component
    {
        /// <summary>The first letters of its hooks.</summary>
        public string Seen { get; private set; } = "";

        /// <summary>
        /// A living object may have seen nothing, or c, then pairs of e and d, then perhaps an open
        /// e; a dead one that was created ends in x with the pairs closed. So cede is a running
        /// component and cedx a destroyed one, while cex would lack its disable.
        /// </summary>
        public bool IsAsItShouldBe => System.Text.RegularExpressions.Regex.IsMatch(Seen, Object.IsAlive() ? "^(c(ed)*e?)?$" : "^(c(ed)*x)?$")
            && IsRunning == Seen.EndsWith('e') && IsRunning == (Enabled && Object.IsActive) && this.IsAlive() == Object.IsAlive();

        protected override void OnCreate() => See('c');

        protected override void OnEnable() => See('e');

        protected override void OnDisable() => See('d');

        protected override void OnDestroy() => See('x');

        private void See(char hook)
        {
            // Written first, because Answer may set off further hooks that must stand after this
            // one.
            Seen += hook;
            test.Answer();
        }
    }
}
