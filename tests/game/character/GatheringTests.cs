/*
 * Plays out how the character works on trees, wrecks and log piles with his tool. A test puts a
 * lootable near him, lets the world run, and then reads his state, where the tool hangs and
 * whether its trigger is on. Tool upgrades, boosts and waves reach the game as raised events, just
 * as the tests for levels and damage need them.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Config;
using Game.Entity.Tool;
using Game.Events;
using Tests.Core;

namespace Tests.Character;

public sealed class GatheringTests : IDisposable
{
    private readonly Yard _yard = new();

    /// <summary>
    /// Looked up anew at each read, so a test doesn't hold on to a tool from before an upgrade.
    /// </summary>
    private ToolController Tool => _yard.Run.Find<ToolController>();

    private bool IsToolInHand => Tool.Transform.Parent!.Object.Name == "Tool hand";

    /// <summary>It notices what it touches.</summary>
    private bool IsToolSwinging => Tool.Object.GetInChildren<ToolTrigger>()!.Get<Collider>()!.Enabled;

    [Fact]
    public void He_fells_a_tree_and_puts_the_tool_back()
    {
        var tree = _yard.PutLootable("tree", new Vector3(1.3f, 0, 0));
        _yard.Run.Step();
        Assert.Equal("Loot", _yard.State);
        Assert.True(IsToolInHand);

        _yard.Run.Run(0.3f);
        Assert.Equal(0, Maths.AngleBetween(Vector3.UnitX, _yard.Character.Transform.Forward), 0.1f);

        // The state changes as soon as the tree is gone, but the swing still runs out: the tool is
        // in his hand in this frame and back in its place 0.3 s later.
        _yard.Run.Until(() => tree.IsDestroyed);
        Assert.Equal("Motion", _yard.State);
        Assert.True(IsToolInHand && IsToolSwinging);
        _yard.Run.Run(0.3f);
        Assert.False(IsToolInHand || IsToolSwinging);
    }

    [Fact]
    public void The_first_better_axe_fells_a_tree_with_fewer_blows()
    {
        // The tree must take at least two blows with the first tool, or no smaller count would be
        // left for the better one.
        var blows = BlowsForATree();
        GameRun.Raise(new UpgradeToolEvents.OnClaimUpgrade());
        Assert.InRange(BlowsForATree(), 1, blows - 1);

        int BlowsForATree()
        {
            var tree = _yard.PutLootable("tree", new Vector3(1.3f, 0, 0));
            var (counted, health) = (0, tree.CurrentHealth);

            // Counts the frames in which health fell. Health is compared before the end is
            // reported, so the felling blow counts as well.
            _yard.Run.Until(() =>
            {
                if (tree.CurrentHealth < health)
                    (counted, health) = (counted + 1, tree.CurrentHealth);

                return tree.IsDestroyed;
            });
            // Gives him time to put the tool away, so the next tree starts from the same
            // situation.
            _yard.Run.Run(2);
            return counted;
        }
    }

    [Fact]
    public void What_takes_a_better_tool_stays_whole()
    {
        var wreck = _yard.PutLootable("wreck", new Vector3(1.5f, 0, 0));
        _yard.Run.Run(1.5f);
        Assert.Equal("FailedLoot", _yard.State);
        Assert.False(wreck.IsDestroyed);
        Assert.False(IsToolInHand);

        // A single frame of walking is enough to leave the failed attempt.
        _yard.Push(-Vector3.UnitX, TestWorld.Frame);
        Assert.Equal("Motion", _yard.State);
    }

    [Fact]
    public void He_strikes_what_he_can_get_at_and_nothing_through_a_fence()
    {
        var world = _yard.Run.World;
        var fence = new SceneObject(world, "Fence") { Layer = world.Layers["Fence"] };
        fence.Add(new BoxCollider { Size = new(0.2f, 2, 4) });
        world.Objects.Place(fence);
        // The fence stands between him and the first tree, thin along his line of sight and four
        // metres long across it.
        fence.Transform.Position = _yard.Character.GetPosition() + new Vector3(0.6f, 1, 0);
        _yard.PutLootable("tree", new Vector3(1.5f, 0, 0));
        _yard.Run.Run(0.2f);
        Assert.Equal("Motion", _yard.State);

        // This tree's coordinate lies farther out than that of the fenced one, so choosing by
        // distance alone wouldn't explain the result.
        var free = _yard.PutLootable("tree", new Vector3(-1.8f, 0, 0));
        _yard.Run.Run(0.2f);
        Assert.Equal(("Loot", free), (_yard.State, _yard.Model.Lootable));
    }

    [Fact]
    public void Walking_ends_the_work_at_once_and_a_wave_forbids_it()
    {
        _yard.PutLootable("tree", new Vector3(1.3f, 0, 0));
        _yard.Run.Run(0.2f);
        // Unlike after a felled tree, the tool leaves his hand in the same frame.
        _yard.Push(-Vector3.UnitX, TestWorld.Frame);
        Assert.Equal(("Motion", false), (_yard.State, IsToolInHand));

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        // The stick is let go so that he stands still by the tree. Otherwise walking alone would
        // explain why he stays in Motion.
        _yard.Character.CharacterInputOver();
        _yard.Run.Run(0.2f);
        Assert.Equal("Motion", _yard.State);
    }

    [Fact]
    public void A_swing_hits_its_neighbours_once()
    {
        var aimedAt = _yard.PutLootable("tree", new Vector3(1.2f, 0, 0));
        // One step makes the first tree his target before the neighbour exists.
        _yard.Run.Step();
        var beside = new List<int>();
        var neighbour = _yard.PutLootable("tree", new Vector3(1.4f, 0, 0.5f));
        // Notes 1 for the neighbour and 0 for anything else. One entry of 1 after the first swing
        // and two after the second show that a swing catches it once, though the trigger may touch
        // it for many frames.
        Tool.OnLootableCatched += lootable => beside.Add(lootable == neighbour ? 1 : 0);

        _yard.Run.Run(0.6f);
        Assert.Equal(1, beside.Count(one => one == 1));
        Assert.Equal(aimedAt, _yard.Model.Lootable);
        _yard.Run.Run(0.8f);
        Assert.Equal(2, beside.Count(one => one == 1));
    }

    [Fact]
    public void A_boost_multiplies_all_damage()
    {
        var (damage, critDamage) = (Tool.Damage, Tool.CritDamage);
        GameRun.Raise(new CharacterEvents.StartToolMultiply());
        Assert.Equal((2 * damage, 2 * critDamage), (Tool.Damage, Tool.CritDamage));
        GameRun.Raise(new CharacterEvents.CompleteToolMultiply());
        Assert.Equal((damage, critDamage), (Tool.Damage, Tool.CritDamage));
    }

    [Fact]
    public void Better_tools_come_and_go_and_a_save_from_the_future_loses_none()
    {
        var upgrades = GameRun.Hear<TaskEvents.Task.OnToolUpgraded>();
        // At the lowest level a downgrade does nothing and tells nobody: three events are raised
        // here in all, but only the levels 2 and 1 are heard.
        GameRun.Raise(new UpgradeToolEvents.OnDowngrade());
        GameRun.Raise(new UpgradeToolEvents.OnClaimUpgrade());
        Assert.Equal((2, 2), (Tool.Level, CharacterSaveHandler.ToolLevel));

        GameRun.Raise(new UpgradeToolEvents.OnDowngrade());
        Assert.Equal([2, 1], upgrades.Select(upgrade => upgrade.Tool.Level));

        // Drives the saved level up without touching the tool. The lookup then answers with level
        // 5, the best tool not above the saved level, instead of failing.
        for (var i = 0; i < 20; i++)
            CharacterSaveHandler.IncreaseToolLevel();

        Assert.True(GameConfig.Instance.Tool.ToolLevelContainer.TryGetBestToolUpTo(CharacterSaveHandler.ToolLevel, out var best));
        Assert.Equal(5, best.Level);
    }

    [Fact]
    public void Running_leaves_no_garbage_and_chopping_only_with_a_blow()
    {
        // He runs out and back for equal times, so he ends near where the log pile will be put.
        Assert.Equal(0, Garbage.Of(() =>
        {
            _yard.Push(-Vector3.UnitX, 0.7f);
            _yard.Push(Vector3.UnitX, 0.7f);
        }));

        _yard.Character.CharacterInputOver();
        _yard.PutLootable("log_pile", new Vector3(1.3f, 0, 0));
        _yard.Run.Run(1.5f);
        var littered = 0;

        // Counts frames that allocate, not bytes. The thread's counter only grows, so a collection
        // in between can't hide anything; at most 12 of 120 frames may allocate.
        for (var frame = 0; frame < 120; frame++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            _yard.Run.Step();
            littered += GC.GetAllocatedBytesForCurrentThread() > before ? 1 : 0;
        }

        Assert.InRange(littered, 0, 12);
    }

    public void Dispose() => _yard.Dispose();
}
