/*
 * Checks the coin animation on a bare canvas: ten coins are its children while they fly, and the
 * callback runs once for the whole burst, not once a coin.
 */
using System.Numerics;
using Engine;
using Game.UI;

namespace Tests.Core;

public sealed class CoinTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Ten_coins_burst_out_and_the_last_one_to_arrive_ends_it()
    {
        var canvas = new SceneObject(_world.World, "Canvas", new UiRect());
        canvas.Add<Canvas>();
        _world.World.Objects.Place(canvas);
        var coins = _world.World.Objects.Copy(_world.World.Templates.Get<CoinsAnimator>("ui/coins"), canvas.Transform);
        var arrivals = 0;

        coins.Animate(new Vector3(200, 100, 0), () => arrivals++);
        // Early enough that no coin has landed, so the count sees the full burst.
        _world.Run(0.3f);
        Assert.Equal(10, coins.Transform.Children.Count);
        Assert.Equal(0, arrivals);

        _world.Run(3);
        Assert.Empty(coins.Transform.Children);
        Assert.Equal(1, arrivals);
    }

    public void Dispose() => _world.Dispose();
}
