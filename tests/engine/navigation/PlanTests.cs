/*
 * Checks planned ways on a Field whose ground lies at height 0.5. The tests put up walls, call
 * Plan, which steps the lab once, and look mainly at the last corner, since a blocked way ends
 * short of its goal.
 */
using System.Numerics;
using Engine;

namespace Tests.Navigation;

public sealed class PlanTests : IDisposable
{
    private readonly Field _field = new(height: 0.5f);

    [Fact]
    public void A_way_leads_round_obstacles_at_the_height_of_the_ground()
    {
        _field.Wall(new Vector3(0, 0, 0), 10, 0.5f);

        Assert.Equal([new Vector3(-9, 0.5f, 3), new Vector3(9, 0.5f, 3)], _field.Plan(new Vector3(-9, 7, 3), new Vector3(9, -7, 3)));

        var way = _field.Plan(new Vector3(0, 0, -3), new Vector3(0, 0, 3));
        Assert.Equal((new Vector3(0, 0.5f, -3), new Vector3(0, 0.5f, 3)), (way[0], way[^1]));
        Assert.InRange(way.Count, 3, 5);
        // Hugging the wall's end at x = 5 would take about 11.9 metres, so 13 to 14 shows that the
        // way keeps its distance.
        Assert.InRange(LengthOf(way), 13, 14);
        Assert.All(way, corner => Assert.Equal(0.5f, corner.Y));
    }

    [Fact]
    public void A_goal_out_of_reach_is_approached_as_far_as_possible()
    {
        _field.Wall(new Vector3(8, 0, 3), 6, 0.3f);
        _field.Wall(new Vector3(8, 0, -3), 6, 0.3f);
        _field.Wall(new Vector3(5, 0, 0), 0.3f, 6.3f);
        _field.Wall(new Vector3(11, 0, 0), 0.3f, 6.3f);

        var end = _field.Plan(new Vector3(-9, 0, 0), new Vector3(6, 0, 0))[^1];

        // The wall round x = 5 is 0.3 thick, so its outer face lies at 4.85 and the way stops 0.3
        // to 0.8 before it.
        Assert.InRange(end.X, 4.85f - 0.8f, 4.85f - 0.3f);
        Assert.InRange(end.Z, -0.5f, 0.5f);

        end = _field.Plan(new Vector3(6, 0, 0), new Vector3(-9, 0, 0))[^1];
        Assert.InRange(end.X, 5.15f + 0.3f, 5.15f + 0.8f);
    }

    [Fact]
    public void An_update_applies_after_the_frame_that_asked_for_it()
    {
        var (start, end) = (new Vector3(0, 0, -3), new Vector3(0, 0, 3));
        // Fifty metres of wall cross the forty of ground, which leaves no way round.
        var wall = _field.Wall(new Vector3(0, 0, 0), 50, 0.5f);
        Assert.NotEqual(3, _field.Plan(start, end)[^1].Z);

        // A broken thing asks first and stops blocking afterwards.
        _field.World.Navigation.UpdateArea(wall.Bounds);
        wall.Enabled = false;
        // This plan still meets the old blocking; the step inside it applies the update for the
        // next plan.
        Assert.NotEqual(3, _field.Plan(start, end)[^1].Z);
        Assert.Equal(3, _field.Plan(start, end)[^1].Z);

        _field.World.Navigation.IsBatching = true;
        wall.Enabled = true;
        _field.World.Navigation.UpdateArea(wall.Bounds);
        // Batching holds the update back over several frames until Flush.
        _field.Lab.Run(0.1f);
        Assert.Equal(3, _field.Plan(start, end)[^1].Z);

        _field.World.Navigation.IsBatching = false;
        _field.World.Navigation.Flush();
        Assert.NotEqual(3, _field.Plan(start, end)[^1].Z);
    }

    [Fact]
    public void Without_a_ground_every_way_is_straight()
    {
        _field.World.Objects.Find<NavGround>()!.Object.DestroyNow();
        _field.Wall(Vector3.Zero, 10, 1);

        Assert.Equal([new Vector3(0, 0, -3), new Vector3(0, 0, 3)], _field.Plan(new Vector3(0, 0, -3), new Vector3(0, 0, 3)));
    }

    public void Dispose() => _field.Dispose();

    private static float LengthOf(IReadOnlyList<Vector3> way) =>
        way.Skip(1).Select((corner, i) => Vector3.Distance(way[i], corner)).Sum();
}
