/*
 * Checks small helpers of the game with fixed inputs and results; no state is shared through
 * fields, and a test that needs a world spawns its own and disposes it.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;

namespace Tests.Core;

public sealed class UtilityTests
{
    [Fact]
    public void A_stored_place_comes_back_from_its_text()
    {
        var text = Json.Fields.Write(new Vector3(1, 2.5f, -3).ToVector3Serializable());

        Assert.Equal("""{"x":1,"y":2.5,"z":-3}""", text);
        Assert.Equal(new Vector3(1, 2.5f, -3), Json.Fields.Read<Vector3Serializable>(text)!.ToVector3());
    }

    [Fact]
    public void The_local_level_counter_goes_on_only_after_a_level_that_was_started()
    {
        using var world = new TestWorld();

        // This completion has no start before it, and FailLevel uses up the start before the
        // second one, so neither moves the counter on from 1.
        AnalyticsHelper.CompleteLevel();
        AnalyticsHelper.StartLevel();
        AnalyticsHelper.FailLevel();
        AnalyticsHelper.CompleteLevel();
        Assert.Equal("Level_1", AnalyticsHelper.GetCurrentLevelName());

        AnalyticsHelper.StartLevel();
        AnalyticsHelper.CompleteLevel();
        Assert.Equal(("Level_2", "Analytics - CompleteLevel:1"), (AnalyticsHelper.GetCurrentLevelName(), world.Logged[^1].Text));
    }

    [Fact]
    public void A_search_by_levels_prefers_the_shallow_match()
    {
        using var world = new TestWorld();
        var root = world.Spawn<SphereCollider>();
        // The deeper match is spawned first, so a search that followed each branch to its end
        // would return it instead of shallow.
        world.Spawn<SphereCollider>(world.Spawn<BoxCollider>(root.Object).Object);
        var shallow = world.Spawn<SphereCollider>(root.Object);

        Assert.Same(shallow, root.GetComponentInChildrenBFS<SphereCollider>(excludeSelf: true));
        Assert.Same(root, root.GetComponentInChildrenBFS<SphereCollider>());
    }

    /// <summary>
    /// Zero days, hours and minutes are left out. Zero seconds become 1s unless minutes stand
    /// before them: 3600 gives 1h1s, but 60 gives 1m0s.
    /// </summary>
    [Theory]
    [InlineData(0, "1s")]
    [InlineData(45, "45s")]
    [InlineData(60, "1m0s")]
    [InlineData(3600, "1h1s")]
    [InlineData((1 * 3600) + (5 * 60) + 3, "1h5m3s")]
    [InlineData(86400 + 600, "1d10m0s")]
    public void Countdowns_are_written_in_one_word(int seconds, string text) =>
        Assert.Equal(text, Converter.TimeToTextFormat(TimeSpan.FromSeconds(seconds)));

    /// <summary>
    /// Wrapping lowers only what is too high, so -270 stays; unwrapping raises only what is
    /// negative, so 540 stays and -360 becomes 360, not 0.
    /// </summary>
    [Theory]
    [InlineData(270, -90, 270)]
    [InlineData(-270, -270, 90)]
    [InlineData(540, 180, 540)]
    [InlineData(-30, -30, 330)]
    [InlineData(-360, 0, 360)]
    public void Angles_can_be_wrapped_and_unwrapped(float angle, float wrapped, float unwrapped)
    {
        Assert.Equal(wrapped, Converter.WrapAngle(angle));
        Assert.Equal(unwrapped, Converter.UnwrapAngle(angle));
    }

    [Fact]
    public void Of_two_boosts_the_older_counts_and_each_giver_can_take_back_its_own()
    {
        var boosts = new BoostHandler();
        var second = new DamageBoost(2);
        boosts.Add(new DamageBoost(1.5f));
        boosts.Add(second);

        // The older factor gives 5 * 1.5 = 7.5, written as 8, and 3 * 1.5 = 4.5, written as 4:
        // halves go to the even number. The newer factor would give 10.
        Assert.Equal(8, boosts.Apply(BoostType.Damage, 5));
        Assert.Equal(4, boosts.Apply(BoostType.Damage, 3));
        Assert.Equal(5, boosts.Apply(BoostType.Recovery, 5));

        boosts.Remove(second);
        Assert.Equal(8, boosts.Apply(BoostType.Damage, 5));

        boosts.Remove(BoostType.Damage);
        Assert.Equal(5, boosts.Apply(BoostType.Damage, 5));
    }

    [Fact]
    public void Only_boxes_of_one_cell_are_joined_and_each_grows_on_the_way()
    {
        // With cells 5 wide, 9.9 and 10.1 lie only 0.2 apart but on two sides of the border at 10,
        // so they stay separate.
        float[] places = [0, 3, 4.5f, 4.9f + 5, 5.1f + 5];
        var groups = NearbyBounds.Group(places.Select(x => Bounds.Around(new Vector3(x, 0, 0), Vector3.Zero)), 5).ToList();

        Assert.Equal([(0, 4.5f), (9.9f, 9.9f), (10.1f, 10.1f)], groups.Select(group => (group.Min.X, group.Max.X)));
    }
}
