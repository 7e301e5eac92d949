/*
 * Checks the lootables with numbers from 801 to 899, which appear while the game is already
 * running. Loaded searches the world anew at each call, so the tests can watch the number grow and
 * see objects vanish. Dispose fails a test whose game has logged errors.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Tests.Core;

namespace Tests.Base;

/// <summary>The far grove is loaded after the start.</summary>
public sealed class FarGroveTests : IDisposable
{
    private GameRun _run = GameRun.InFirstLevel();

    [Fact]
    public void It_grows_one_by_one_from_the_start_on_and_forgets_what_was_broken()
    {
        // Saves 803 as broken and 804 with 100 health left. The new game on the same files has to
        // read both.
        LootablesSaveHandler.Save(new LootablesSaveData(803, 0));
        LootablesSaveHandler.Save(new LootablesSaveData(804, 100));
        _run.Dispose();
        _run = new GameRun(_run.Files);
        var (before, most) = (0, 0);

        // Of the 20 in the grove one is broken, so 19 come. The growth between two checks is kept
        // in most and may not exceed one.
        _run.Until(() =>
        {
            var now = Loaded().Count;
            (before, most) = (now, Math.Max(most, now - before));
            return now == 19;
        });

        // Gives the last ones time to reach their full size, which the scale of 804 proves.
        _run.Run(2);
        Assert.Equal((19, 1), (Loaded().Count, most));
        Assert.Null(Find(803));
        Assert.Equal(100, Find(804)!.CurrentHealth);
        Assert.Equal(Vector3.One, Find(804)!.Transform.WorldScale);
    }

    [Fact]
    public void What_falls_there_takes_its_place_along()
    {
        _run.Run(1);
        var container = Find(815)!;
        // Taken while the container still stands, as it cannot be found by its number afterwards.
        var place = container.Transform.Parent!.Object;

        container.DamageReceive(container.CurrentHealth);
        _run.Step();
        _run.Run(2);

        Assert.False(place.IsAlive());
        Assert.Null(Find(815));
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private List<LootableController> Loaded()
    {
        var found = new List<LootableController>();
        _run.World.Objects.FindAll(found);
        return found.FindAll(lootable => lootable.GetID() is > 800 and < 900);
    }

    private LootableController? Find(uint id) => Loaded().Find(lootable => lootable.GetID() == id);
}
