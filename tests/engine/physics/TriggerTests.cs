/*
 * Checks when objects are told that something has entered or left a trigger, who is told and in
 * what order. A test places colliders in a PhysicsLab, lets a step pass and compares what the
 * witnesses wrote with the expected sentences. Listen empties the record, so it is also called to
 * drop events of the setup. Reaction and Clumsy are listeners that act or throw while events are
 * being delivered.
 */
using System.Numerics;
using Engine;

namespace Tests.Physics;

public sealed class TriggerTests : IDisposable
{
    private readonly PhysicsLab _lab = new();

    [Fact]
    public void Both_sides_hear_once_of_coming_and_going()
    {
        var zone = _lab.Box(Vector3.Zero, new Vector3(4), "Zone", "zone", isTrigger: true);
        // The child overlaps the player as well, but its layer meets nobody, and it must not hear
        // of its parent's contacts either.
        var child = _lab.Box(Vector3.Zero, Vector3.One, "Ghost", "zone's child");
        child.Transform.SetParent(zone.Transform);
        var player = _lab.Person(new Vector3(10, 0, 0), name: "player");
        _lab.Step();
        Assert.Empty(_lab.Listen());

        player.Transform.Position = Vector3.Zero;
        // Moving alone reports nothing; contacts are found in the next step.
        Assert.Empty(_lab.Listen());
        _lab.Run(0.1f);
        // Sorted, because it doesn't matter here which side hears first.
        Assert.Equal(["player meets zone", "zone meets player"], _lab.Listen().Order());

        player.Transform.Position = new Vector3(10, 0, 0);
        _lab.Run(0.1f);
        Assert.Equal(["player leaves zone", "zone leaves player"], _lab.Listen().Order());
    }

    [Fact]
    public void Who_carries_a_zone_does_not_hear_what_it_touches()
    {
        var carrier = _lab.Person(Vector3.Zero, "Ghost", "carrier");
        var zone = _lab.Ball(Vector3.Zero, 2, "Zone", "zone", isTrigger: true);
        zone.Transform.SetParent(carrier.Transform);

        _lab.Ball(Vector3.UnitX, layer: "Enemy", name: "enemy");
        _lab.Step();

        // The carrier has a witness too, so its absence from the list shows that events don't
        // climb from a child to its parent.
        Assert.Equal(["enemy meets zone", "zone meets enemy"], _lab.Listen().Order());
    }

    [Fact]
    public void A_listener_that_throws_keeps_nobody_else_from_hearing()
    {
        _lab.Box(Vector3.Zero, new Vector3(4), "Zone", "zone", isTrigger: true).Object.Add<Clumsy>();
        _lab.Ball(Vector3.Zero, layer: "Enemy", name: "enemy").Object.Add<Clumsy>();

        _lab.Step();

        Assert.Equal(["enemy meets zone", "zone meets enemy"], _lab.Listen().Order());
        // Both sides throw, so two errors are due. Removing them also matters for Dispose, which
        // fails on errors left in the log.
        Assert.Equal(2, _lab.Logged.RemoveAll(entry => entry.Text.Contains("stumbled")));
    }

    [Fact]
    public void A_moving_volume_reports_what_stands_there_and_triggers_report_each_other()
    {
        var orb = _lab.Ball(new Vector3(9, 0, 0), 1, "Zone", "orb", isTrigger: true);
        _lab.Ball(Vector3.Zero, 1, "Enemy", "enemy");
        _lab.Ball(new Vector3(0, 0, 1), 1, "Zone", "zone", isTrigger: true);
        _lab.Ball(Vector3.Zero, 1, "Shot", "shot never meets zones", isTrigger: true);
        _lab.Step();
        // Drops the meetings of those who overlap from the start, such as enemy and zone, so that
        // only the orb's remain.
        _lab.Listen();

        orb.Transform.Position = Vector3.Zero;
        _lab.Step();

        Assert.Equal(["enemy meets orb", "orb meets enemy", "orb meets zone", "zone meets orb"], _lab.Listen().Order());
    }

    /// <summary>
    /// The ways differ in what is left behind: a disabled collider, an inactive object or none at
    /// all. The contact must end without a word in each case.
    /// </summary>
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
        // Side 0 switches off the zone, side 1 the player.
        foreach (var side in new[] { 0, 1 })
        {
            Collider[] sides = [_lab.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true), _lab.Ball(Vector3.Zero, 1, "Player", "player")];
            _lab.Step();
            Assert.Equal(2, _lab.Listen().Length);

            switchOff(sides[side]);
            _lab.Run(0.1f);
            Assert.Empty(_lab.Listen());

            // The partner is still active and would meet the pair of the next round, which would
            // then hear more than two events.
            sides[1 - side].Object.DestroyNow();
        }

        // The name only tells the cases apart; nothing in the test depends on it.
        Assert.NotEmpty(way);
    }

    [Fact]
    public void Switched_on_again_in_the_same_call_a_zone_reports_everybody_afresh()
    {
        var zone = _lab.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        _lab.Ball(Vector3.Zero, 1, "Player", "player");
        _lab.Step();
        _lab.Listen();

        zone.Enabled = false;
        zone.Enabled = true;
        Assert.Empty(_lab.Listen());
        _lab.Run(0.1f);

        // No step sees the zone switched off, yet the old contact is forgotten: both meet again,
        // and nobody hears of a leave.
        Assert.Equal(["player meets zone", "zone meets player"], _lab.Listen().Order());
    }

    [Fact]
    public void A_change_of_layer_tests_all_pairs_anew()
    {
        _lab.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        var zombie = _lab.Ball(Vector3.Zero, 1, "Ghost", "zombie");
        _lab.Step();
        Assert.Empty(_lab.Listen());

        zombie.Object.Layer = _lab.World.Layers["Enemy"];
        _lab.Step();
        Assert.Equal(["zombie meets zone", "zone meets zombie"], _lab.Listen().Order());

        zombie.Object.Layer = _lab.World.Layers["Ghost"];
        _lab.Step();
        // Unlike switching off, a change to a layer that no longer fits is reported as leaving.
        Assert.Equal(["zombie leaves zone", "zone leaves zombie"], _lab.Listen().Order());
    }

    [Fact]
    public void Nobody_hears_of_a_thing_that_an_earlier_listener_has_switched_off()
    {
        var mine = _lab.Ball(Vector3.Zero, 1, "Zone", "mine", isTrigger: true);
        var hasGoneOff = false;
        // Added after the zone's witness, which has therefore noted the meeting before the enemy
        // is switched off.
        mine.Object.Add(new Reaction { Entered = other => { other.Object.SetActive(false); hasGoneOff = true; } });
        _lab.Ball(Vector3.Zero, 1, "Enemy", "enemy");

        _lab.Run(0.1f);

        Assert.True(hasGoneOff);
        // The zone is told first, and by the time it is the enemy's turn he is inactive, so his
        // witness stays silent. No leave follows in the later steps.
        Assert.Equal(["mine meets enemy"], _lab.Listen());
    }

    [Fact]
    public void A_component_hears_even_while_it_is_disabled()
    {
        var hasHeard = false;
        var zone = _lab.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        // Disabled from the start, so the event can't have come from an earlier enabled moment.
        zone.Object.Add(new Reaction { Entered = _ => hasHeard = true, Enabled = false });
        _lab.Ball(Vector3.Zero, 1, "Player", "player");

        _lab.Step();

        Assert.True(hasHeard);
    }

    [Fact]
    public void A_fast_shot_meets_everything_in_its_way_in_order()
    {
        _lab.Box(new Vector3(0, 0, 5), new Vector3(3, 3, 0.05f), name: "wall");
        _lab.Box(new Vector3(0, 0, 3), new Vector3(3, 3, 0.02f), "Enemy", "thin enemy");
        _lab.Box(new Vector3(0, 0, 4), new Vector3(3, 3, 0.02f), "Player", "player");
        var shot = _lab.Ball(Vector3.Zero, 0.05f, "Shot", "shot", isTrigger: true).Object.Add<Body>();
        shot.IsUpright = false;
        _lab.Step();

        shot.MoveTo(new Vector3(0, 0, 9));
        _lab.Step();
        // Not sorted, because the order is the point: 3 before 5 along the path. The player at 4
        // is missing, since no list pairs Player with Shot. A test of the end position alone would
        // find nothing, as 9 is far behind them all.
        Assert.Equal(["shot meets thin enemy", "thin enemy meets shot", "shot meets wall", "wall meets shot"], _lab.Listen());

        // A jump isn't a flight: the way back from 9 to 0 leads through the same things but must
        // not count as meeting them.
        shot.Transform.Position = Vector3.Zero;
        _lab.Step();
        Assert.DoesNotContain(_lab.Listen(), heard => heard.Contains("meets"));
    }

    [Fact]
    public void Triggers_rest_while_time_stands_still()
    {
        _lab.Ball(Vector3.Zero, 1, "Zone", "zone", isTrigger: true);
        _lab.Ball(Vector3.Zero, 1, "Player", "player");

        _lab.World.Time.Scale = 0;
        // With a scale of 0 no world time passes, so the overlap that exists from the start goes
        // unreported until time runs again.
        _lab.Run(0.1f);
        Assert.Empty(_lab.Listen());

        _lab.World.Time.Scale = 1;
        _lab.Run(0.1f);
        Assert.Equal(2, _lab.Listen().Length);
    }

    public void Dispose() => _lab.Dispose();

    private sealed class Reaction : Component
    {
        public required Action<Collider> Entered { get; init; }

        protected override void OnTriggerEnter(Collider other) => Entered(other);
    }

    private sealed class Clumsy : Component
    {
        /// <summary>
        /// The test picks out its errors by this word.
        /// </summary>
        protected override void OnTriggerEnter(Collider other) => throw new InvalidOperationException("stumbled");
    }
}
