/*
 * xUnit tests that pin down when colliders report entering and leaving a trigger, and to whom.
 * Each test places shapes in a Yard, advances it with Step or Run, and compares what Listen
 * returns with lines such as "player meets zone". Listen hands over only what was heard since the
 * previous call, so a bare call to it between steps discards earlier reports. Expected lists are
 * sorted with Order() unless the sequence itself is being tested.
 */
using System.Numerics;
using Engine;

namespace Tests.Physics;

public sealed class TriggerTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so contacts from one case can't leak into
    /// the next.
    /// </summary>
    private readonly Yard _yard = new();

    [Fact]
    public void Both_sides_hear_once_of_coming_and_going()
    {
        var zone = _yard.Box(Vector3.Zero, new Vector3(4), "Zone", "zone", isTrigger: true);
        var child = _yard.Box(Vector3.Zero, Vector3.One, "Ghost", "zone's child");
        child.Transform.SetParent(zone.Transform);
        var player = _yard.Person(new Vector3(10, 0, 0), name: "player");
        _yard.Step();
        Assert.Empty(_yard.Listen());

        player.Transform.Position = Vector3.Zero;
        // Moving a transform reports nothing by itself; the contact is only found once the
        // simulation runs.
        Assert.Empty(_yard.Listen());
        _yard.Run(0.1f);
        // The exact list also shows that a lasting contact is not repeated during the run, and
        // that the zone's child stays out of it.
        Assert.Equal(["player meets zone", "zone meets player"], _yard.Listen().Order());

        player.Transform.Position = new Vector3(10, 0, 0);
        _yard.Run(0.1f);
        Assert.Equal(["player leaves zone", "zone leaves player"], _yard.Listen().Order());
    }

    [Fact]
    public void Who_carries_a_zone_does_not_hear_what_it_touches()
    {
        // The carrier overlaps both the zone and the enemy, so any report passed up to the parent
        // would show as an extra line.
        var carrier = _yard.Person(Vector3.Zero, "Ghost", "carrier");
        var zone = _yard.Ball(Vector3.Zero, 2, "Zone", "zone", isTrigger: true);
        zone.Transform.SetParent(carrier.Transform);

        _yard.Ball(Vector3.UnitX, layer: "Enemy", name: "enemy");
        _yard.Step();

        Assert.Equal(["enemy meets zone", "zone meets enemy"], _yard.Listen().Order());
    }

    [Fact]
    public void A_listener_that_throws_keeps_nobody_else_from_hearing()
    {
        _yard.Box(Vector3.Zero, new Vector3(4), "Zone", "zone", isTrigger: true).Object.Add<Clumsy>();
        _yard.Ball(Vector3.Zero, layer: "Enemy", name: "enemy").Object.Add<Clumsy>();

        _yard.Step();

        Assert.Equal(["enemy meets zone", "zone meets enemy"], _yard.Listen().Order());
        // RemoveAll returns the number of entries it took out: one for each Clumsy, so the first
        // exception did not stop the second side from being called.
        Assert.Equal(2, _yard.Logged.RemoveAll(entry => entry.Text.Contains("stumbled")));
    }

    [Fact]
    public void A_moving_volume_reports_what_stands_there_and_triggers_report_each_other()
    {
        var orb = _yard.Ball(new Vector3(9, 0, 0), 1, "Zone", "orb", isTrigger: true);
        _yard.Ball(Vector3.Zero, 1, "Enemy", "enemy");
        _yard.Ball(new Vector3(0, 0, 1), 1, "Zone", "zone", isTrigger: true);
        _yard.Ball(Vector3.Zero, 1, "Shot", "shot never meets zones", isTrigger: true);
        _yard.Step();
        // Discards the contacts among the shapes already at the centre, leaving only those the orb
        // causes by arriving.
        _yard.Listen();

        orb.Transform.Position = Vector3.Zero;
        _yard.Step();

        Assert.Equal(["enemy meets orb", "orb meets enemy", "orb meets zone", "zone meets orb"], _yard.Listen().Order());
    }

    public static TheoryData<string, Action<Collider>> WaysToSwitchOff => new()
    {
        { "collider", collider => collider.Enabled = false },
        { "object", collider => collider.Object.SetActive(false) },
        { "destroyed", collider => collider.Object.DestroyNow() },
    };

    [Theory]
    [MemberData(nameof(WaysToSwitchOff))]
    public void Switching_off_either_side_ends_a_contact_silently(string way, Action<Collider> switchOff)
    {
        // Side 0 switches off the zone and side 1 the player. Both rounds share one yard.
        foreach (var side in new[] { 0, 1 })
        {
            Collider[] sides = [_yard.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true), _yard.Ball(Vector3.Zero, 1, "Player", "player")];
            _yard.Step();
            Assert.Equal(2, _yard.Listen().Length);

            switchOff(sides[side]);
            _yard.Run(0.1f);
            Assert.Empty(_yard.Listen());

            // Removes the side still active, so that it can't touch the next round's pair and
            // spoil the count of 2.
            sides[1 - side].Object.DestroyNow();
        }

        Assert.NotEmpty(way);
    }

    [Fact]
    public void Switched_on_again_in_the_same_call_a_zone_reports_everybody_afresh()
    {
        var zone = _yard.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        _yard.Ball(Vector3.Zero, 1, "Player", "player");
        _yard.Step();
        _yard.Listen();

        // No step runs between off and on, yet the old contact is forgotten: the next run reports
        // meeting again, with no leaving before it.
        zone.Enabled = false;
        zone.Enabled = true;
        Assert.Empty(_yard.Listen());
        _yard.Run(0.1f);

        Assert.Equal(["player meets zone", "zone meets player"], _yard.Listen().Order());
    }

    [Fact]
    public void A_change_of_layer_tests_all_pairs_anew()
    {
        _yard.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        var zombie = _yard.Ball(Vector3.Zero, 1, "Ghost", "zombie");
        _yard.Step();
        Assert.Empty(_yard.Listen());

        zombie.Object.Layer = _yard.World.Layers["Enemy"];
        _yard.Step();
        Assert.Equal(["zombie meets zone", "zone meets zombie"], _yard.Listen().Order());

        // Unlike switching a collider off, a layer change that ends a contact is reported as
        // leaving.
        zombie.Object.Layer = _yard.World.Layers["Ghost"];
        _yard.Step();
        Assert.Equal(["zombie leaves zone", "zone leaves zombie"], _yard.Listen().Order());
    }

    [Fact]
    public void Nobody_hears_of_a_thing_that_an_earlier_listener_has_switched_off()
    {
        var mine = _yard.Ball(Vector3.Zero, 1, "Zone", "mine", isTrigger: true);
        var hasGoneOff = false;
        mine.Object.Add(new Reaction { Entered = other => { other.Object.SetActive(false); hasGoneOff = true; } });
        _yard.Ball(Vector3.Zero, 1, "Enemy", "enemy");

        _yard.Run(0.1f);

        Assert.True(hasGoneOff);
        // The mine is told first and its Reaction deactivates the enemy, so the matching "enemy
        // meets mine" is never delivered.
        Assert.Equal(["mine meets enemy"], _yard.Listen());
    }

    [Fact]
    public void A_component_hears_even_while_it_is_disabled()
    {
        var hasHeard = false;
        var zone = _yard.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        zone.Object.Add(new Reaction { Entered = _ => hasHeard = true, Enabled = false });
        _yard.Ball(Vector3.Zero, 1, "Player", "player");

        _yard.Step();

        Assert.True(hasHeard);
    }

    [Fact]
    public void A_fast_shot_meets_everything_in_its_way_in_order()
    {
        // The wall is created first but stands farthest away, so creation order can't pass for
        // order along the path.
        _yard.Box(new Vector3(0, 0, 5), new Vector3(3, 3, 0.05f), name: "wall");
        _yard.Box(new Vector3(0, 0, 3), new Vector3(3, 3, 0.02f), "Enemy", "thin enemy");
        _yard.Box(new Vector3(0, 0, 4), new Vector3(3, 3, 0.02f), "Player", "player");
        var shot = _yard.Ball(Vector3.Zero, 0.05f, "Shot", "shot", isTrigger: true).Object.Add<Body>();
        shot.IsUpright = false;
        _yard.Step();

        shot.MoveTo(new Vector3(0, 0, 9));
        _yard.Step();
        // Left unsorted on purpose: z = 3 must come before z = 5. The player at z = 4 is passed
        // without a report.
        Assert.Equal(["shot meets thin enemy", "thin enemy meets shot", "shot meets wall", "wall meets shot"], _yard.Listen());

        // Setting the position directly is a jump, not a sweep: the shapes between 9 and 0 are not
        // met again. Leaving may still be reported, so only "meets" is ruled out.
        shot.Transform.Position = Vector3.Zero;
        _yard.Step();
        Assert.DoesNotContain(_yard.Listen(), heard => heard.Contains("meets"));
    }

    [Fact]
    public void Triggers_rest_while_time_stands_still()
    {
        _yard.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        _yard.Ball(Vector3.Zero, 1, "Player", "player");

        _yard.World.Time.Scale = 0;
        _yard.Run(0.1f);
        Assert.Empty(_yard.Listen());

        _yard.World.Time.Scale = 1;
        _yard.Run(0.1f);
        // The overlap existed throughout the pause and is reported, once to each side, when time
        // runs again.
        Assert.Equal(2, _yard.Listen().Length);
    }

    public void Dispose() => _yard.Dispose();

    private sealed class Reaction : Component
    {
        public required Action<Collider> Entered { get; init; }

        protected override void OnTriggerEnter(Collider other) => Entered(other);
    }

    /// <summary>
    /// Its exception message is the text that the log is searched for.
    /// </summary>
    private sealed class Clumsy : Component
    {
        protected override void OnTriggerEnter(Collider other) => throw new InvalidOperationException("stumbled");
    }
}
