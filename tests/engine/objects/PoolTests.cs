/*
 * Checks that the pool hands out a copy of a template again after it was given back, switched off
 * and detached in between, without creating it anew. Spark counts its creations and enables so
 * that a reused copy can be told from a fresh one.
 */
using System.Numerics;
using Engine;

namespace Tests.Objects;

public sealed class PoolTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly Spark _template;

    public PoolTests() => _template = new SceneObject(_world.World, "spark").Add<Spark>();

    private Pools Pools => _world.World.Pools;

    [Fact]
    public void A_copy_that_was_given_back_comes_again_with_its_state()
    {
        var holder = _world.Spawn<Spark>();
        var first = Pools.Take(_template, new Vector3(1, 0, 0), Quaternion.Identity, holder.Transform);
        first.Strikes = 7;
        Assert.Equal((true, 1, 1), (first.IsRunning, first.Creations, first.Enables));

        Pools.GiveBack(first);
        // Had the second return entered the copy twice, second and third would be the same object.
        Pools.GiveBack(first);
        Assert.False(first.Object.IsActive);
        Assert.Null(first.Transform.Parent);

        var second = Pools.Take(_template);
        var third = Pools.Take(_template);
        Assert.Same(first, second);
        Assert.NotSame(second, third);
        // Strikes survives because the pool does not reset the component's state: one creation,
        // but a second enable.
        Assert.Equal((7, 1, 2), (second.Strikes, second.Creations, second.Enables));
        Assert.Equal(Vector3.Zero, second.Transform.Position);
    }

    [Fact]
    public void A_late_return_does_not_reach_the_next_use()
    {
        var spark = Pools.Take(_template);
        Pools.GiveBack(spark, afterSeconds: 1);
        // This return overtakes the delayed one, which must then lapse: after 2 seconds the spark
        // is in its second use and keeps running.
        Pools.GiveBack(spark);
        Assert.Same(spark, Pools.Take(_template));

        _world.Run(seconds: 2);
        Assert.True(spark.IsRunning);

        Pools.GiveBack(spark, afterSeconds: 1);
        _world.Run(seconds: 2);
        Assert.False(spark.IsRunning);
    }

    public void Dispose() => _world.Dispose();

    private sealed class Spark : Component
    {
        public int Strikes { get; set; }

        public int Creations { get; private set; }

        public int Enables { get; private set; }

        protected override void OnCreate() => Creations++;

        protected override void OnEnable() => Enables++;
    }
}
