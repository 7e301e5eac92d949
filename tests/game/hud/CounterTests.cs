/*
 * Checks the HUD's resource counters, the arrow that unfolds them, the icon of the tool or gun in
 * hand and the shop button. Changes come in through the wallet, the save data or raised events,
 * and are read back from the scene objects. Figures reads the counters from left to right, so the
 * expected lists also state their order. Some tests switch the HUD off and on again, because
 * changes made meanwhile must not be missed.
 */
using System.Numerics;
using System.Reflection;
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Hud;

public sealed class CounterTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();

    private ResourceCountersManager Row => _run.Find<ResourceCountersManager>();

    private ResourcesArrow Arrow => _run.Find<ResourcesArrow>();

    [Fact]
    public void The_row_shows_what_has_changed_last_and_two_more()
    {
        _run.Give("wood", 5);
        _run.Give("iron", 7);
        _run.Give("plastic", 9);
        // The latest change stands first, and with three resources there is nothing left for the
        // arrow to unfold.
        Assert.Equal(["9", "7", "5"], Figures);
        Assert.False(Arrow.Object.IsActive);

        _run.Give("rubber", 2);
        _run.Give("wood", 1);
        // Wood had dropped out of the row behind rubber, plastic and iron. Its change to 5 + 1
        // brings it back to the front.
        Assert.Equal("6", Figures[0]);
        Assert.Equal((3, true), (Figures.Count, Arrow.Object.IsActive));
        // The changed counter swells for a moment, and this short run catches it while it is still
        // enlarged.
        _run.Run(seconds: 0.08f);
        Assert.True(Row.Transform.Children[0].LocalScale.X > 1.1f);
    }

    [Fact]
    public void The_arrow_opens_the_whole_row_until_the_wallet_changes()
    {
        Fill("wood", "iron", "plastic", "rubber", "glass");
        _run.Run(seconds: 1);

        PressArrow();
        Assert.Equal(["5", "4", "3", "2", "1"], Figures);
        // The arrow is a child of the row like the counters and has to stay behind the last of
        // them.
        Assert.Same(Arrow.Transform, Row.Transform.Children[^1]);
        PressArrow();
        Assert.Equal(3, Figures.Count);

        PressArrow();
        _run.Give("iron", 5);
        // Iron goes from 2 to 7, moves to the front and folds the row back to three.
        Assert.Equal((3, "7"), (Figures.Count, Figures[0]));
        PressArrow();
        Assert.Equal(5, Figures.Count);

        // Another screen closes the row, too, and one press opens it again.
        _run.Get<InGameUIController>().Deactivate();
        _run.Get<InGameUIController>().Activate();
        PressArrow();
        Assert.Equal(5, Figures.Count);
    }

    [Fact]
    public void A_resource_that_is_spent_makes_room_for_another()
    {
        Fill("wood", "iron", "plastic", "rubber");
        // This takes all the rubber there is. A resource at zero loses its counter, and the three
        // that are left need no arrow.
        ResourcesSaveHandler.RemoveResource(_run.Resource("rubber"), 4);
        Assert.Equal(["3", "2", "1"], Figures);
        Assert.False(Arrow.Object.IsActive);
    }

    [Fact]
    public void What_changes_behind_another_screen_is_there_when_the_HUD_returns()
    {
        var hud = _run.Get<InGameUIController>();
        hud.Deactivate();
        _run.Give("wood", 12);
        hud.Activate();
        Assert.Equal(["12"], Figures);
    }

    [Fact]
    public void The_character_shows_his_tool_and_in_a_fight_his_gun()
    {
        var icon = _run.Find<ToolVisualizer>().Object.Find("Icon")!.Get<Image>()!;
        var tool = icon.Sprite;

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        Assert.NotSame(tool, icon.Sprite);
        GameRun.Raise(new LevelEvents.OnRestartComplete());
        Assert.Same(tool, icon.Sprite);
        GameRun.Raise(new LevelEvents.OnReviveComplete());
        Assert.NotSame(tool, icon.Sprite);

        // The HUD is off when the wave ends, yet the icon has to change.
        _run.Get<InGameUIController>().Deactivate();
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        Assert.Same(tool, icon.Sprite);

        // Saved by a version with more levels.
        _run.Saved.Tool.Level = 20;
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        Assert.Same(_run.World.Assets.Get<ToolData>("heavy_saw").Icon, icon.Sprite);
    }

    [Fact]
    public void What_is_claimed_in_a_fight_changes_the_gun_that_is_shown_and_never_brings_the_tool()
    {
        var icon = _run.Find<ToolVisualizer>().Object.Find("Icon")!.Get<Image>()!;
        _run.Saved.Weapon.Level = 2;
        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        var gun = icon.Sprite;

        // A tool claimed during the wave must not replace the gun on display.
        GameRun.Raise(new UpgradeToolEvents.OnClaimUpgrade());
        Assert.Same(gun, icon.Sprite);
        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        Assert.Same(_run.World.Assets.Get<WeaponData>("gun_3").Icon, icon.Sprite);
    }

    [Fact]
    public void The_shop_opens_to_those_who_have_come_far_enough_and_forgets_a_scene_that_is_gone()
    {
        var shop = _run.Find<ShopButton>();
        // One task short of the limit keeps the button hidden; the limit itself, saved further
        // down, shows it.
        new TaskSaveHandler().SaveTaskIndex(Vantrel.remoteConfig.ShopIconShowAfterLevel - 1);
        Assert.False(shop.Object.IsActive);

        _run.Get<SceneLoader>().LoadScene(_run.Get<SceneLoader>().GetSceneByName("FirstLevel"));
        _run.Run(seconds: 3);
        // The event is static and outlives the scene, so a listener that failed to unsubscribe
        // would still be in its list as a dead component.
        Assert.All(ListenersOfTasks(), listener => Assert.True(listener.IsAlive()));

        new TaskSaveHandler().SaveTaskIndex(Vantrel.remoteConfig.ShopIconShowAfterLevel);
        // The button is looked up again, since the one found above belonged to the scene that was
        // left.
        Assert.True(_run.Find<ShopButton>().Object.IsActive);
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// The arrow shares the same parent, so children without a counter are left out.
    /// </summary>
    private List<string> Figures => [.. Row.Transform.Children
        .Where(child => child.Object.Get<ResourceCounter>() is not null)
        .Select(child => child.Object.Find("Figure")!.Get<Label>()!.Text)];

    private static IEnumerable<Component> ListenersOfTasks()
    {
        // An event can't be read from outside its class, so this takes the private static field of
        // the same name that holds its delegate.
        var listeners = typeof(TaskSaveHandler).GetField(nameof(TaskSaveHandler.OnTaskIndexUpdate), BindingFlags.Static | BindingFlags.NonPublic)!;
        return ((Action)listeners.GetValue(null)!).GetInvocationList().Select(listener => listener.Target).OfType<Component>();
    }

    /// <summary>
    /// Amounts run from 1 upwards in the order given, so each figure tells which resource it
    /// belongs to and the last one given comes first.
    /// </summary>
    private void Fill(params string[] resources)
    {
        for (var i = 0; i < resources.Length; i++)
            _run.Give(resources[i], i + 1);
    }

    private void PressArrow()
    {
        // The row may just have changed, so a step passes before the button's position is read.
        // Press and release then fall into separate steps, as with a real finger.
        _run.Step();
        var place = Arrow.Object.GetInChildren<BaseButton>()!.Transform.Position;
        _run.Finger.Press(new Vector2(place.X, place.Y));
        _run.Step();
        _run.Finger.Release();
        _run.Step();
        _run.Step();
    }
}
