/*
 * Resizes the window of a running game through Shapes and checks where the parts of the interface
 * lie. Resize lets the layout follow before anything is measured; IsOnScreen and the common part
 * of two areas then decide whether something leaves the window or meets another part. The tests
 * cover the HUD, the screens that open over it and the messages. They use the one game in _run, so
 * a screen that was opened stays until an event closes it.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Events;
using Game.UI;
using Tests.Core;
using Tests.UiKit;

namespace Tests.Screens;

/// <summary>What holds in windows of every shape, also when the player changes it in the middle of the game.</summary>
public sealed class WindowShapeTests : IDisposable
{
    /// <summary>
    /// From upright, 600 x 900, to very wide, 2560 x 1080.
    /// </summary>
    private static readonly (int Width, int Height)[] Shapes = [(1280, 720), (800, 600), (600, 900), (1280, 1024), (1440, 900), (2560, 1080)];

    /// <summary>Late enough for the HUD to have all its buttons.</summary>
    private readonly GameRun _run = GameRun.InFirstLevel(task: 31, levelUps: true);

    [Fact]
    public void The_parts_of_the_HUD_keep_clear_of_each_other()
    {
        CharacterSaveHandler.SetCharacterPower(100);
        GameRun.Raise(new HobrineEvents.OnNoAdsShow());
        _run.Run(seconds: 1);
        // The parts are looked up after a second's run, when the HUD has taken in the power and
        // the event.
        SceneObject[] parts =
        [
            _run.Find<ResourceCountersManager>().Object, _run.Find<ToolVisualizer>().Object, _run.Find<TaskPanelController>().Object, _run.Find<LevelUpButton>().Object,
            _run.Find<GameSettingsButton>().Object, _run.Find<ShopButton>().Object, _run.Find<ShopReDirectButton>().Object, _run.Find<NoAdsController>().Object,
            _run.Find<GemsCounter>().Object,
        ];

        foreach (var (width, height) in Shapes)
        {
            Resize(width, height);
            var areas = parts.Select(part => (part.Name, Area: Boxes.AreaOf((UiRect)part.Transform))).ToList();

            foreach (var (name, area) in areas)
            {
                Assert.True(IsOnScreen(area), $"{name} leaves a window of {width} x {height}.");
                // Two areas meet only if their common part has both width and height, so parts
                // that just touch are fine. A part is told from itself by its name, so the names
                // in the list must differ.
                var others = areas.Where(other => other.Name != name && other.Area.Common(area).Size is { X: > 0, Y: > 0 }).Select(other => other.Name);
                Assert.True(!others.Any(), $"{name} meets {string.Join(", ", others)} in a window of {width} x {height}.");
            }
        }
    }

    [Fact]
    public void The_buttons_of_every_screen_can_be_reached()
    {
        _run.Find<GameSettingsController>().EnterSettings();
        AssertInReach<GameSettingsController>();
        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        AssertInReach<ShopUIController>();
        GameRun.Raise(new UIEvents.Shop.OnExitPress());
        GameRun.Raise(new UIEvents.NoAds.OnEnterPress());
        AssertInReach<NoAdsProposeController>();
        GameRun.Raise(new UIEvents.NoAds.OnExitPress());
        GameRun.Raise(new UIEvents.LevelsRoadmap.OnEnterPress());
        AssertInReach<LevelsRoadmapController>();
    }

    /// <summary>Turrets and guns that become better also give power, so the two messages come together.</summary>
    [Fact]
    public void The_power_message_covers_no_other_news()
    {
        var gun = _run.Find<WeaponProgressUIController>();
        gun.Activate();
        // Of the gun's progress only the window counts, not the object around it. The rectangles
        // are compared where they lie, without waiting for real news.
        SceneObject[] news = [_run.Find<TurretUpgradeMessage>().Object, _run.Find<ProtectMessage>().Object, _run.Find<WaveCompletedMessage>().Object, gun.Object.Find("Window")!];
        var power = _run.Find<PowerUpMessage>().Object;

        foreach (var (width, height) in Shapes)
        {
            Resize(width, height);

            foreach (var other in news)
                Assert.True(Boxes.AreaOf((UiRect)power.Transform).Common(Boxes.AreaOf((UiRect)other.Transform)).Size is not { X: > 0, Y: > 0 }, $"It covers {other.Path} in a window of {width} x {height}.");
        }
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Call it right after the event that opens the screen: the second's run at the start lets it
    /// appear.
    /// </summary>
    private void AssertInReach<T>() where T : Component
    {
        _run.Run(seconds: 1);
        var controls = new List<Control>();
        _run.Find<T>().Object.GetAllInChildren(controls);
        // Without a control the loop below would check nothing and the test would pass.
        Assert.NotEmpty(controls);

        foreach (var (width, height) in Shapes)
        {
            Resize(width, height);

            foreach (var control in controls)
            {
                // A list may stretch beyond its view, but only in the direction in which it scrolls.
                var area = Boxes.AreaOf(control.Rect);
                // The search starts at the parent, so what counts is the list that holds the
                // control, not one that the control has itself.
                var isListed = control.Transform.Parent!.Object.GetInParents<ScrollView>() is not null;
                // For a listed control the lower edge is set to 0. One that reaches from -200 to
                // 100 is judged as 0 to 100, while its sides and its top must still be on the
                // screen.
                Assert.True(IsOnScreen(isListed ? area with { Min = area.Min with { Y = 0 } } : area), $"{control.Object.Path} leaves a window of {width} x {height}.");
            }
        }
    }

    private void Resize(int width, int height)
    {
        _run.World.Screen.Resize(width, height);
        _run.Run(seconds: 0.1f);
    }

    /// <summary>
    /// An area is on the screen if the safe area cuts nothing off it. When 5 of its width lie
    /// outside, the sizes differ by 5 and it fails; 0.1 allows for rounding.
    /// </summary>
    private bool IsOnScreen(UiArea area) => Vector2.Distance(_run.World.Screen.SafeArea.Common(area).Size, area.Size) < 0.1f;
}
