/*
 * Times the start of a fresh world up to the first read of its configuration, and the copying of
 * one template.
 */
namespace Dev.Benches;

/// <summary>Loading content, and copying templates.</summary>
public static class ContentFigures
{
    [Figure("config-load", "ms")]
    public static double LoadConfig() => Measure.Milliseconds(() =>
    {
        using var world = new World(DevWorld.Options);
        GameStatics.Start(world);
        _ = GameConfig.Instance;
    }, runs: 5);

    [Figure("copy-zombie", "ms")]
    public static double CopyZombie()
    {
        // World and template are made outside the measured action, so that only the copying is
        // timed.
        using var world = new World(DevWorld.Options);
        GameStatics.Start(world);
        var zombie = world.Templates.Get("enemies/zombie");
        return Measure.Milliseconds(() => world.Objects.CopyAsleep(zombie), runs: 100);
    }
}
