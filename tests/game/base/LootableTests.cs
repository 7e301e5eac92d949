/*
 * Breaks scenery such as trees, crates and boilers and checks what it drops, how it looks and what
 * is saved about it. xUnit builds a new instance for each test case, so each starts with its own
 * yard and its own list of heard drops. A test places an object, hits it directly or through Hurt,
 * lets game time pass with Run, then compares events, model names or health. The two restart tests
 * replace the yard with the first level, find objects by id and start a second game from the first
 * one's files.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.Events;
using Game.Pool;
using SaveLoadSystem;
using Tests.Character;
using Tests.Core;

namespace Tests.Base;

public sealed class LootableTests : IDisposable
{
    private static readonly Vector3 OutOfReach = new(6, 0, 0);

    /// <summary>
    /// Not readonly, because the restart tests dispose this yard and put one of the first level in
    /// its place; Dispose then closes whichever is current.
    /// </summary>
    private Yard _yard = new();
    private readonly List<ResourceEvents.OnLootableParticleRequest> _drops = GameRun.Hear<ResourceEvents.OnLootableParticleRequest>();

    /// <summary>
    /// Goes through _yard at each read, so it follows a replaced yard. The key is the lootable's
    /// id.
    /// </summary>
    private Dictionary<uint, LootablesSaveData> Saved => _yard.Run.Saved.Lootables.SavedLootables;

    [Theory]
    [InlineData("tree", 10)]
    [InlineData("crate", 16)]
    [InlineData("container", 58)]
    [InlineData("bus", 95)]
    public void All_that_is_in_it_comes_out_whatever_the_tool(string template, int damage)
    {
        var lootable = _yard.PutLootable(template, OutOfReach);
        var fallen = 0;
        lootable.OnDestroyed += () => fallen++;

        // Game time passes between blows, and the loop ends only when the object reports itself
        // destroyed, so the damage size changes the number of blows but must not change the drops.
        while (!lootable.IsDestroyed)
        {
            _yard.Run.Run(0.2f);
            lootable.DamageReceive(damage);
        }

        // Sequences are compared, so there must be one request per listed resource, in the order
        // of the data.
        Assert.Equal(lootable.GetData.Resources.Select(entry => entry.ResourceCapacity), _drops.Select(drop => drop.ResourcesCapacity));
        // OnDestroyed fires once, and the fallen object keeps a save entry with health 0 rather
        // than losing it.
        Assert.Equal((1, 0), (fallen, Saved[lootable.GetID()].Health));
    }

    [Fact]
    public void A_look_that_is_skipped_gives_nothing()
    {
        var tree = _yard.PutLootable("tree", OutOfReach);
        // One blow for the full health jumps from the whole look straight to the end, past the
        // damaged one. The drops must still be the full list, with nothing added for the skipped
        // look.
        Hurt(tree, percentage: 100);
        Assert.Equal(tree.GetData.Resources.Select(entry => entry.ResourceCapacity), _drops.Select(drop => drop.ResourcesCapacity));

        // Its looks: whole, damaged, ruin. Only the beginning of the ruin has something to give.
        _drops.Clear();
        // Losing 40 percent reaches the damaged look but not the ruin, so no drop may be heard.
        Hurt(_yard.PutLootable("tree", OutOfReach), percentage: 40);
        Assert.Empty(_drops);
    }

    [Fact]
    public void It_looks_as_broken_as_it_is_and_clears_the_way_when_it_falls()
    {
        var tree = _yard.PutLootable("tree", OutOfReach);
        var model = tree.Object.GetInChildren<ModelRenderer>()!;
        var collider = tree.Get<Collider>()!;
        Assert.Equal("tree", model.Model!.Name.Split('/')[^1]);

        Hurt(tree, percentage: 40);
        Assert.Equal("tree_hit", model.Model!.Name.Split('/')[^1]);

        // The tree has already lost 40 percent, so another half brings it down to the ruin look
        // while it still stands and blocks the way.
        tree.CritDamageReceive(tree.GetInitializeHealth / 2);
        Assert.Equal("tree_ruin", model.Model!.Name.Split('/')[^1]);
        Assert.True(collider.Enabled);

        Hurt(tree, percentage: 100);
        // The collider goes off with the final blow, but the object itself lives on for a moment
        // and is gone 1.3 seconds later.
        Assert.False(collider.Enabled);
        Assert.True(tree.Object.IsAlive());
        _yard.Run.Run(1.3f);
        Assert.False(tree.Object.IsAlive());
    }

    [Fact]
    public void Quick_blows_never_leave_it_crooked_or_coloured()
    {
        var boiler = _yard.PutLootable("boiler", OutOfReach);
        var model = boiler.Object.GetInChildren<ModelRenderer>()!;
        var (place, turn) = (model.Transform.LocalPosition, model.Transform.LocalRotation);

        // Each round starts three reactions on the same model and leaves them only 0.05 seconds,
        // so a reaction that took a half-moved pose as its rest pose would leave the model
        // displaced.
        for (var i = 0; i < 9; i++)
        {
            boiler.DamageReceive(1);
            boiler.FailHit();
            boiler.Observe();
            _yard.Run.Run(0.05f);
        }

        _yard.Run.Run(3);
        Assert.True(model.Transform.LocalPosition.IsNear(place));
        // A quaternion and its negative describe the same rotation, so the absolute dot product is
        // 1 when the turn is restored.
        Assert.Equal(1, MathF.Abs(Quaternion.Dot(turn, model.Transform.LocalRotation)), 0.0001f);
        Assert.False(model.Get<Highlight>()!.Enabled);
    }

    [Fact]
    public void A_weak_tool_is_told_so_and_does_no_harm()
    {
        var messages = GameRun.Hear<LootableEvents.OnFailedMessageSet>();
        var bars = GameRun.Hear<LootableEvents.OnHealthBarSet>();
        var kiosk = _yard.PutLootable("kiosk", OutOfReach);

        kiosk.FailHit();

        Assert.Equal(3, Assert.Single(messages).Level);
        // A refused blow leaves health full, asks for no health bar and writes no save entry.
        Assert.Equal((kiosk.GetData.Health, 0, 0), (kiosk.CurrentHealth, bars.Count, Saved.Count));
    }

    [Fact]
    public void One_bar_serves_a_row_of_blows_and_goes_back_to_its_pool()
    {
        var bars = GameRun.Hear<LootableEvents.OnHealthBarSet>();
        var boiler = _yard.PutLootable("boiler", OutOfReach);
        var pool = _yard.Run.Get<LootablesHBPoolObject>();
        _yard.Run.Run(2);
        // Read after two seconds and before the first blow, as the count the pool must return to
        // at the end.
        var resting = pool.Count;

        boiler.DamageReceive(10);
        _yard.Run.Run(1);
        // This blow comes one second after the first, while the bar is still up, so no second bar
        // event may be heard.
        boiler.DamageReceive(10);
        Assert.True(Assert.Single(bars).HealthBar.Object.IsActive);

        _yard.Run.Run(6);
        Assert.False(bars[0].HealthBar.Object.IsActive);
        // The first bar has gone after six quiet seconds, so this blow has to ask for one again,
        // which makes two events.
        boiler.DamageReceive(10);
        Assert.Equal(2, bars.Count);
        boiler.DamageReceive(1000);
        Assert.All(bars, bar => Assert.False(bar.HealthBar.Object.IsActive));
        Assert.Equal(resting, pool.Count);
    }

    [Fact]
    public void Some_are_broken_from_the_start_and_give_nothing_for_that()
    {
        var pine = _yard.Put<LootableController>("lootables/pine", OutOfReach);
        // Id and preset are set before the first Step, so that the object starts up with them
        // already in place.
        pine.SetID(9999);
        pine.SetPreset(isPreset: true, healthPercentage: 30);
        _yard.Run.Step();

        Assert.Equal(pine.GetData.Health * 0.3, pine.CurrentHealth, tolerance: 1);
        Assert.Equal("pine_ruin", pine.Object.GetInChildren<ModelRenderer>()!.Model!.Name.Split('/')[^1]);
        Assert.Empty(_drops);
    }

    [Fact]
    public void After_a_restart_everything_is_as_it_was()
    {
        _yard.Dispose();
        _yard = new Yard(GameRun.InFirstLevel());
        var (felled, damaged) = (Find(_yard.Run, 101)!, Find(_yard.Run, 102)!);
        Hurt(felled, percentage: 100);
        Hurt(damaged, percentage: 40);
        var left = damaged.CurrentHealth;
        _yard.Run.Run(0.1f);

        using var next = new Yard(GameRun.InFirstLevel(_yard.Run.Files));
        // A fresh listener is needed, since _drops already holds what the felled tree gave in the
        // first game.
        var drops = GameRun.Hear<ResourceEvents.OnLootableParticleRequest>();
        next.Run.Run(0.5f);

        Assert.Null(Find(next.Run, 101));
        var restored = Find(next.Run, 102)!;
        // The second value proves that the restored health is below full, so a tree simply reset
        // to full health can't pass.
        Assert.Equal((left, true), (restored.CurrentHealth, left < restored.GetData.Health));
        Assert.EndsWith("tree_hit", restored.Object.GetInChildren<ModelRenderer>()!.Model!.Name, StringComparison.Ordinal);
        Assert.Empty(drops);
    }

    [Fact]
    public void A_game_that_is_killed_as_it_falls_never_gives_its_pieces_twice()
    {
        _yard.Dispose();
        _yard = new Yard(GameRun.InFirstLevel());
        var tree = Find(_yard.Run, 101)!;
        DataFolder? disk = null;

        // Tasks count what falls, and save.
        tree.OnDestroyed += () =>
        {
            // Saving and copying inside the handler captures the files at the very moment of the
            // fall, before the rest of the destruction has run.
            _yard.Run.Get<ISaveLoadSystem>().Save();
            disk = _yard.Run.CopyFiles();
        };

        Hurt(tree, percentage: 100);
        Assert.NotNull(disk);

        using var next = new Yard(GameRun.InFirstLevel(disk));
        // The copy must hold neither half of the event: the tree stands again and the wallet has
        // no wood from it.
        Assert.NotNull(Find(next.Run, 101));
        Assert.Equal(0, next.Run.Wallet("wood"));
    }

    public void Dispose() => _yard.Dispose();

    /// <summary>
    /// The share is of full health, not of what is left: with 200 health, 40 percent is a blow of
    /// 80 however damaged the object is.
    /// </summary>
    private static void Hurt(LootableController lootable, int percentage) => lootable.DamageReceive(lootable.GetData.Health * percentage / 100);

    private static LootableController? Find(GameRun run, uint id)
    {
        var found = new List<LootableController>();
        run.World.Objects.FindAll(found);
        return found.Find(lootable => lootable.GetID() == id);
    }
}
