/*
 * Checks where enemies join a path, how they follow it and how one path leads to another. Points
 * are numbered from the end: an enemy walks from high indices down to 0. Two tests lay out paths
 * from bare markers, while the third takes the ones of a Battlefield.
 */
using System.Numerics;
using Engine;
using Game.Entity;

namespace Tests.Enemies;

public sealed class PathTests : IDisposable
{
    private readonly TestWorld _world = new();

    /// <summary>
    /// At z = 13 the nearest points are 14 (index 2) and 7 (index 1), and the lower index wins
    /// although 14 is closer. At z = 17 they are 14 and 21, which gives index 2.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 1)]
    [InlineData(13, 0, 1)]
    [InlineData(17, 4, 2)]
    [InlineData(-3, 0, 0)]
    public void An_enemy_joins_at_the_farther_on_of_the_two_nearest_points(float z, float x, int index)
    {
        var path = Path(0, 0, 0, 7, 0, 14, 0, 21);

        Assert.Equal(index, path.GetStartPoint(new Vector3(x, 0, z)).Index);
        Assert.Same(path.Points[index], path.GetNearestPoint(new Vector3(x, 0, z)));
    }

    [Fact]
    public void Everybody_keeps_to_his_side_and_not_far_from_the_path()
    {
        var path = Path(0, 0, 0, 7, 0, 14);
        path.Initialize(Marker(0, -3).Object.Add<PathTarget>().GetTransform());

        // The same questions many times over, in case the sideways offset varies.
        for (var i = 0; i < 50; i++)
        {
            // They come from the north, so their right hand is in the west.
            Assert.InRange(path.GetStartPoint(new Vector3(-2, 0, 10)).Point.X, -1.5f, 0);
            Assert.True(path.TryGetNextPathPoint(1, new Vector3(2, 0, 10), out var next));
            Assert.Equal(0, next.Index);
            Assert.InRange(next.Point.X, 0, 1.5f);
        }

        // Point 0 is the last one, so nothing follows it.
        Assert.False(path.TryGetNextPathPoint(0, default, out _));
    }

    [Fact]
    public void Side_paths_lead_to_other_paths_and_the_main_one_to_the_end()
    {
        using var field = new Battlefield();
        var paths = field.Run.Get<PathController>();
        var main = paths.GetPath(new Vector3(0, 0, 14));
        var east = paths.GetPath(new Vector3(16, 0, 3));

        Assert.NotSame(main, east);
        Assert.True(paths.TryGetNextPath(east.Points[0].Position, east, out var next));
        Assert.Same(main, next);
        Assert.False(paths.TryGetNextPath(main.Points[0].Position, main, out _));
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Takes pairs of x and z: (0, 0, 0, 7) makes the points (0, 0) and (0, 7).
    /// </summary>
    private Game.Entity.Path Path(params float[] places) =>
        new() { Points = [.. places.Chunk(2).Select(place => Marker(place[0], place[1]))] };

    private Transform Marker(float x, float z)
    {
        var marker = new SceneObject(_world.World);
        marker.Transform.Position = new Vector3(x, 0, z);
        return marker.Transform;
    }
}
