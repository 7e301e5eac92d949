/*
 * Walks the first level with sphere casts, path queries and real agents to find whatever blocks a
 * way or has lost its number. Most tests gather objects with FindAll, open gaps by dealing an
 * obstacle its whole health as damage, and then call AssertFree, which casts through Obstacle
 * along each stretch. Others let guards and giants walk for themselves and look at where they end.
 * Dispose fails a test whose game has logged errors.
 */
using System.Globalization;
using System.Numerics;
using Engine;
using Game;
using Game.Config;
using Game.Entity;
using Game.Events;
using Tests.Core;

namespace Tests.Base;

/// <summary>Whatever is added to the first level later, these ways have to stay open.</summary>
public sealed class LevelPlanTests : IDisposable
{
    /// <summary>
    /// The numbers of the obstacles that close a gap until the player breaks them.
    /// </summary>
    private static readonly uint[] Gaps = [121, 122, 433, 434, 719];

    private readonly GameRun _run = GameRun.InFirstLevel();

    private World World => _run.World;

    private LayerMask Solid => World.Layers.Mask("Lootable", "AIObstacle");

    [Fact]
    public void Everything_keeps_the_number_by_which_saved_games_know_it()
    {
        var lootables = FindAll<LootableController>().Select(lootable => lootable.GetID());
        var streamed = FindAll<LootableAddressableLoader>().Select(loader => loader.GetID());

        // What is new has others.
        uint[] lastOfHundreds = [124, 230, 328, 434, 531, 630, 719, 820, 920];
        // The last number gives both the hundred and the count: 124 stands for 101 to 124. Except
        // leaves the missing ones, so further numbers do no harm.
        Assert.Empty(lastOfHundreds.SelectMany(last => Known(last / 100 * 100, last % 100)).Except(lootables.Concat(streamed)));
        // The far grove must be streamed as a whole; the line above would also accept it as
        // ordinary lootables.
        Assert.Empty(Known(800, 20).Except(streamed));
        Assert.Empty(Known(0, 41).Except(FindAll<IPickUpID>().Select(pickUp => pickUp.GetID())));

        static IEnumerable<uint> Known(uint hundred, uint count) => Enumerable.Range(1, (int)count).Select(id => hundred + (uint)id);
    }

    [Fact]
    public void Enemies_can_run_to_their_fence_and_three_metres_on()
    {
        var spawnPoints = FindAll<SpawnPoint>();
        // Keeps the loop from passing because it found no spawn points, and tells when one is
        // added or lost.
        Assert.Equal(15, spawnPoints.Count);

        foreach (var point in spawnPoints)
            AssertFree(point.Transform.Position, point.Transform.Position + (14 * point.Transform.Forward), radius: 0.6f);
    }

    [Fact]
    public void Enemies_that_have_climbed_in_go_on_towards_the_motorbike()
    {
        var paths = _run.Get<PathController>();

        foreach (var point in FindAll<SpawnPoint>())
        {
            // 12.6 metres from the spawn point they are over the fence and look for a path.
            var landing = point.GetSpawnPosition + (12.6f * point.GetSpawnDirection);
            var way = paths.GetPath(landing).GetStartPoint(landing).Point - landing;
            // The start of the path must lie more than 2 metres further on in the direction they
            // came from the spawn, or they would turn back or sideways to the fence.
            Assert.True(Vector3.Dot(way, point.GetSpawnDirection) > 2, $"From {landing} they go {way}.");
        }
    }

    [Theory]
    [InlineData("to the mast", "0 0 / 0 28 / -12 31.5 / -24 35")]
    [InlineData("to the motel", "0 0 / 8 2.4 / 30 3 / 30.4 -4 / 31 -22")]
    [InlineData("to the far grove", "29.2 3 / 29.2 19.5 / 33 24 / 37 27 / 37 29.5")]
    [InlineData("to the allotments", "0 0 / -8 2.4 / -30 3")]
    [InlineData("to the helicopter", "0 0 / 0 -35")]
    [InlineData("to Soha", "0 -14.8 / -13 -14.4 / -19 -18 / -21 -26 / -25 -31.4")]
    public void Nothing_stands_on_the_ways_once_the_gaps_are_open(string way, string corners)
    {
        // Has to come before the casts, as some ways lead through the gaps.
        foreach (var gap in FindAll<LootableController>().Where(lootable => Gaps.Contains(lootable.GetID())))
            gap.DamageReceive(gap.CurrentHealth);

        // The rubble before the north gate is cleared by the task of opening it.
        foreach (var rubble in FindAll<LootableController>().Where(lootable => lootable.GetID() is 119 or 120))
            rubble.DamageReceive(rubble.CurrentHealth);

        var places = corners.Split(" / ").Select(PlaceOf).ToList();

        // Pairs each corner with the next, so four corners give three stretches.
        foreach (var (from, to) in places.Zip(places.Skip(1)))
            AssertFree(from, to, radius: 0.45f, way);

        static Vector3 PlaceOf(string text) => text.Split(' ') is [var x, var z] ? new Vector3(Number(x), 0, Number(z)) : throw new FormatException(text);

        // The decimal point has to be read the same whatever the language of the machine.
        static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    }

    [Theory]
    [InlineData("motel", 30, -32, 31, -16)]
    [InlineData("far grove", 37, 37, 41, 29)]
    public void A_huge_guard_gets_to_the_entrance_of_his_region(string region, float fromX, float fromZ, float toX, float toZ)
    {
        var (place, entrance) = (new Vector3(fromX, 0, fromZ), new Vector3(toX, 0, toZ));
        // Only the huge ones have a radius above 1, and the nearest to the given place is the
        // guard of the region.
        var guard = FindAll<NavAgent>().Where(agent => agent.Radius > 1).MinBy(agent => Vector3.Distance(agent.Position, place))!;

        // The pines of the far grove are loaded after the start.
        _run.Run(1);

        // 1800 frames are the limit, so a guard who is caught ends the loop and fails below with
        // his position.
        for (var frame = 0; frame < 1800 && Vector3.Distance(guard.Position, entrance) > 1; frame++)
        {
            // Set before each step, so an order from elsewhere in one step would not last into the
            // next.
            guard.MayMove = true;
            guard.Destination = entrance;
            _run.Step();
        }

        Assert.True(Vector3.Distance(guard.Position, entrance) <= 1, $"In the {region} he is caught at {guard.Position}.");
    }

    [Theory]
    [InlineData(0, "huge_zombie")]
    [InlineData(1, "huge_zombie_2")]
    [InlineData(2, "huge_zombie_3")]
    public void A_giant_gets_past_fence_and_log_piles_wherever_he_comes_in(int side, string enemy)
    {
        _run.Get<CharacterController>().Get<StateSwitcherCharacterView>()!.Model.CallSetToEvent(new Vector3(0, 0, -35));
        TerritorySaveHandler.SaveTerritory(side);
        var places = new List<SpawnPoint>();
        // The same number picks the territory to save and the one whose spawn points are used, so
        // the order of FindAll has to match that of the saved territories.
        FindAll<Territory>()[side].Object.GetAllInChildren(places);

        // One giant for each spawn point, all at once, so they also have to get past each other.
        var giants = places.ConvertAll(place =>
        {
            var giant = _run.CallEnemy(enemy);
            giant.SetAt(place.GetSpawnPosition, place.GetSpawnDirection);
            giant.WaveAttackSpawn();
            return giant;
        });

        _run.Run(60);

        // After a minute each has to be within 12 metres of the middle of the camp, which is the
        // origin.
        Assert.All(giants, giant => Assert.InRange(giant.GetPosition().Length(), 0, 12));
    }

    [Fact]
    public void Nobody_is_asked_to_start_a_wave_while_he_breaks_what_stands_beside_the_mark()
    {
        const float characterRadius = 0.4f, step = 0.2f;
        var arms = GameConfig.Instance.Character.Overlap;
        var trigger = FindAll<WavesTileTrigger>().Single().Get<BoxCollider>()!;
        var found = new List<Collider>();

        foreach (var territory in FindAll<Territory>())
        {
            // One trigger serves all territories and is moved by this event, so its position may
            // be read only afterwards.
            GameRun.Raise(new TerritoryEvents.OnTilePositioning(territory.StartWaveTile.Position, territory.StartWaveTile.Forward));
            // Half the box and the radius of the character: the furthest places at which he still
            // touches the trigger.
            var reach = (trigger.Size / 2) + new Vector3(characterRadius);

            for (var x = -reach.X; x <= reach.X; x += step)
            {
                for (var z = -reach.Z; z <= reach.Z; z += step)
                {
                    var place = (trigger.Transform.Position + trigger.Center + new Vector3(x, 0, z)).Flat();
                    // At each point of the grid the arms must reach nothing to break, with the
                    // same offset, radius and layer as in the game.
                    World.Physics.OverlapSphere(place + arms.Offset, arms.LootRadius, arms.LootLayer, found);
                    Assert.True(found.Count == 0, $"{territory.Object.Name}: at {place} he reaches {found.FirstOrDefault()}.");
                }
            }
        }
    }

    [Fact]
    public void A_gap_stays_shut_until_its_obstacle_falls_and_open_after_a_restart()
    {
        foreach (var (id, from, to) in new (uint, Vector3, Vector3)[]
        {
            (121, new(14, 0, 3), new(20, 0, 3)), (122, new(-14, 0, 3), new(-20, 0, 3)), (433, new(31, 0, -10), new(31, 0, -16)),
            (434, new(37, 0, 24), new(37, 0, 29.5f)), (719, new(16, 0, -30), new(22, 0, -30)),
        })
        {
            // The way turned by a right angle: from 14, 3 to 20, 3 it points along -Z, 1.2 metres
            // long. The three casts beside each other show that nobody slips past the obstacle.
            var across = 1.2f * Maths.Direction(new Vector3(to.Z - from.Z, 0, from.X - to.X));

            foreach (var aside in new[] { -across, Vector3.Zero, across })
                Assert.NotNull(Obstacle(from + aside, to + aside, 0.3f));

            var obstacle = FindAll<LootableController>().Single(lootable => lootable.GetID() == id);
            obstacle.DamageReceive(obstacle.CurrentHealth);
            // No step lies between the blow and the cast, so the obstacle has to leave the way at
            // once.
            AssertFree(from, to, radius: 0.5f);
        }

        // A second game on the same files, while the first still runs, must know which obstacles
        // have fallen.
        using var next = GameRun.InFirstLevel(_run.Files);
        Assert.DoesNotContain(FindAll<LootableController>(next), lootable => Gaps.Contains(lootable.GetID()));
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private void AssertFree(Vector3 from, Vector3 to, float radius, string way = "The way") =>
        Assert.True(Obstacle(from, to, radius) is not { } hit, $"{way} from {from} to {to}: {Obstacle(from, to, radius)} stands in the way.");

    /// <summary>
    /// Names the first thing a sphere hits on its way, or returns null when the way is free. Its
    /// centre is 0.8 above the ground, so a radius of 0.45 covers heights from 0.35 to 1.25 and
    /// lower things go unnoticed. Triggers do not count.
    /// </summary>
    private string? Obstacle(Vector3 from, Vector3 to, float radius)
    {
        var height = new Vector3(0, 0.8f, 0);
        return World.Physics.SphereCast(from + height, radius, Maths.Direction(to - from), Vector3.Distance(from, to), Solid, out var hit, triggers: false)
            ? hit.Collider.ToString() : null;
    }

    private List<T> FindAll<T>() where T : class => FindAll<T>(_run);

    /// <summary>
    /// Includes inactive objects, so something that is only switched off still counts as being
    /// there.
    /// </summary>
    private static List<T> FindAll<T>(GameRun run) where T : class
    {
        var found = new List<T>();
        run.World.Objects.FindAll(found, includeInactive: true);
        return found;
    }
}
