/*
 * Checks how BasePoolObject fills, grows, takes back and reuses its objects, with balls that do
 * nothing. MakePool sets the first count, the limit and the delay, and lets the pool grow by 2.
 * Without a delay the first balls are there at once; with one they come while the world runs, as
 * long as the PoolParent lives. Returned balls are put back under that parent.
 */
using System.Numerics;
using Engine;
using Game.Data;
using Game.Pool;

namespace Tests.Core;

public sealed class PooledObjectTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly PoolParent _parent;

    public PooledObjectTests() => _parent = _world.Spawn<PoolParent>();

    /// <summary>
    /// Without a delay all 5 are there at once, or 3 if the limit is 3. With 0.05 s between them
    /// there is none at the start, 2 after 0.12 s (at 0.05 and 0.10) and all 5 after a second.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 0, 5)]
    [InlineData(0, 3, 0, 3)]
    [InlineData(0.05f, 5, 0, 0)]
    [InlineData(0.05f, 5, 0.12f, 2)]
    [InlineData(0.05f, 5, 1, 5)]
    public void The_first_ones_are_made_at_once_or_one_after_the_other(float delay, int most, float seconds, int made)
    {
        var pool = MakePool(count: 5, most: most, delay: delay);
        _world.Run(seconds);
        Assert.Equal(made, pool.Count);
    }

    [Fact]
    public void Nothing_more_is_made_for_a_scene_that_is_gone()
    {
        var pool = MakePool(count: 5, most: 10, delay: 0.05f);
        // Destroyed before the first delay is over. In the second that follows all five would have
        // been made, so a count of 0 shows that the work has ended with the parent.
        _parent.Object.DestroyNow();
        _world.Run(1);
        Assert.Equal(0, pool.Count);
    }

    [Fact]
    public void An_empty_pool_grows_even_beyond_its_limit_but_complains()
    {
        var pool = MakePool(count: 2, most: 5);

        // Two balls are there from the start, so the third request makes the pool grow, still
        // within its limit and without a complaint.
        for (var i = 0; i < 3; i++)
            Assert.NotNull(pool.GetPooledObject());

        Assert.Empty(_world.Logged);

        pool.GetPooledObject();
        // Past the limit the pool logs one error but still hands out a ball, so a caller does not
        // get null.
        Assert.NotNull(pool.GetPooledObject());
        Assert.Equal("Pool is empty! Max count already spawned!", Assert.Single(_world.Logged).Text);
    }

    [Fact]
    public void What_comes_back_rests_and_is_taken_again_as_new()
    {
        var pool = MakePool(count: 1, most: 5);
        var ball = pool.GetPooledObject()!;
        ball.Object.SetActive(true);
        ball.Transform.SetParent(null);
        ball.Transform.SetPose(new Vector3(3, 4, 5), Angles.Yaw(90));
        ball.Transform.LocalScale = new Vector3(2);

        pool.SetPooledObject(ball);
        // Given back twice on purpose. If the pool took it in twice, the same ball could be lent
        // to two takers at once.
        pool.SetPooledObject(ball);
        Assert.Equal(1, pool.Count);

        Assert.Same(ball, pool.GetPooledObject());
        Assert.False(ball.Object.IsSwitchedOn);
        Assert.Same(_parent.Transform, ball.Transform.Parent);
        // Parent, pose and scale were all changed above, and all must be undone by the time the
        // ball is taken again.
        Assert.Equal((Vector3.Zero, Quaternion.Identity, Vector3.One), (ball.Transform.LocalPosition, ball.Transform.LocalRotation, ball.Transform.LocalScale));
    }

    [Fact]
    public void Taking_and_giving_back_leaves_no_garbage()
    {
        // Four balls are made before the measuring begins and one is out at a time, so the pool
        // never has to grow within it.
        var pool = MakePool(count: 4, most: 8);

        Assert.Equal(0, Garbage.Of(() =>
        {
            var ball = pool.GetPooledObject()!;
            ball.Object.SetActive(true);
            pool.SetPooledObject(ball);
        }));
    }

    public void Dispose() => _world.Dispose();

    private BallPool MakePool(int count, int most, float delay = 0) => new(
        new BallPoolData
        {
            Spawnable = new SceneObject(_world.World, "Ball").Add<Ball>(),
            DefaultCount = count,
            ExpandCount = 2,
            MaxCount = most,
            AsyncSpawnDelay = delay,
        },
        _parent);

    private sealed class Ball : Component;

    private sealed class BallPoolData : BasePoolObjectData<Ball>;

    private sealed class BallPool(BallPoolData data, PoolParent parent) : BasePoolObject<BallPoolData, Ball>(data, parent);
}
