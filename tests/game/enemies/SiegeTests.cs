/*
 * Runs a Siege in two halves and compares the level after both, to find errors, idle companions
 * and growth. Each count is taken right after a truce, when the turrets' shots have ended, so that
 * the two can be compared.
 */
using System.Globalization;

namespace Tests.Enemies;

public sealed class SiegeTests(ITestOutputHelper output)
{
    private const int Crowd = 150;

    /// <summary>Seconds in which the pools of all kinds of turret, and of what their kills drop, fill for the first time.</summary>
    private const float WarmUp = 50;
    private const long Leeway = 2_000_000;

    /// <summary>
    /// Read once per process from the environment.
    /// </summary>
    private static readonly int Seed = Setting("SIEGE_SEED", 1);
    private static readonly int Seconds = Setting("SIEGE_SECONDS", 60);

    /// <summary>`dev/siege` plays it longer, and with other seeds.</summary>
    [Fact]
    public void A_siege_goes_on_without_errors_stragglers_or_growth()
    {
        using var siege = new Siege(Seed, Crowd);
        // With 60 seconds, the first half lasts 50 + 30 = 80 and the second 30.
        siege.Run(WarmUp + (Seconds / 2f));
        siege.HoldTruce();
        // The forced collection keeps garbage out of the figure.
        var (parts, bytes) = (siege.CountParts(), GC.GetTotalMemory(forceFullCollection: true));

        siege.Run(Seconds / 2f);
        siege.HoldTruce();
        var (partsLeft, bytesLeft) = (siege.CountParts(), GC.GetTotalMemory(forceFullCollection: true));

        output.WriteLine($"{siege.Kills} zombies fell. The level has {partsLeft} components and {bytesLeft / 1e6:0.0} MB; at half-time it had {parts} and {bytes / 1e6:0.0} MB.");
        Assert.True(siege.Kills > Seconds, $"Seed {Seed}: only {siege.Kills} fell in {Seconds} seconds.");
        output.WriteLine($"The companions attacked {string.Join(", ", siege.CompanionAttacks)} times.");
        Assert.DoesNotContain(0, siege.CompanionAttacks);
        // Two percent may be added: 1000 components may become 1020.
        Assert.InRange(partsLeft, 0, parts * 1.02);
        Assert.InRange(bytesLeft, 0, bytes + Leeway);
    }

    /// <summary>
    /// An unset variable or one that is no whole number gives the fallback.
    /// </summary>
    internal static int Setting(string name, int otherwise) =>
        int.TryParse(Environment.GetEnvironmentVariable(name), CultureInfo.InvariantCulture, out var value) ? value : otherwise;
}
