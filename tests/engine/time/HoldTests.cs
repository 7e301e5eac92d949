/*
 * Checks that the clock stands still while at least one component holds it, and that a holder lets
 * go by Release, by being switched off or by being destroyed. Screen has no behaviour and serves
 * only as a holder's identity.
 */
using Engine;

namespace Tests.Time;

public sealed class HoldTests : IDisposable
{
    private readonly TestWorld _world = new();

    private Clock Time => _world.World.Time;

    [Fact]
    public void Time_stands_still_until_the_last_holder_lets_go_and_then_runs_at_its_old_speed()
    {
        var (shop, advert) = (_world.Spawn<Screen>(), _world.Spawn<Screen>());
        Time.Scale = 2;
        Time.Hold(shop);
        Time.Hold(advert);
        // A second hold by the same holder must not need a second release.
        Time.Hold(advert);

        Time.Release(shop);
        _world.Run(seconds: 1);
        Assert.Equal(0, Time.Now);

        Time.Release(advert);
        _world.Run(seconds: 1);
        // One second at the restored scale of 2 gives 2; the held second added nothing.
        Assert.Equal(2, Time.Now, precision: 3);
    }

    [Fact]
    public void A_holder_that_is_switched_off_or_destroyed_lets_go()
    {
        var (hidden, unloaded) = (_world.Spawn<Screen>(), _world.Spawn<Screen>());
        Time.Hold(hidden);
        Time.Hold(unloaded);

        hidden.Object.SetActive(false);
        unloaded.Object.DestroyNow();
        _world.Step();

        Assert.Equal(1, Time.Scale);
    }

    public void Dispose() => _world.Dispose();

    private sealed class Screen : Component;
}
