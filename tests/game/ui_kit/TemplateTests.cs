/*
 * Runs two demo scenes, "kit" and "performance", and checks that their panels work together. Open
 * starts the game with a demo as its first stop and waits until that scene is there. The tests
 * then press buttons or call the panels directly, let time pass and read labels, coins and
 * renderer settings.
 */
using Brimvale.PerfomanceTester;
using Brimvale.UI;
using Engine;
using Game.Components;
using Game.Core;
using Tests.Core;

namespace Tests.UiKit;

/// <summary>The parts of the kit that the game doesn't use, in their demos.</summary>
public sealed class TemplateTests
{
    [Fact]
    public void An_early_advert_pays_three_times_and_spares_the_player_the_refusal()
    {
        using var run = Open("kit");
        var (reward, revive, wallet) = (run.Find<GetX3RewardLoseUI>(), run.Find<ReviveLoseUI>(), run.Get<GameResourcesController>());
        run.Run(seconds: 0.5f);
        // The advert is reported half a second after the start, while the reward panel is still
        // busy.
        reward.OnRewardedAdShown();
        run.Run(seconds: 1.3f);
        Assert.Equal("9", run.Find<ReviveTimerUI>().Object.GetInChildren<Label>()!.Text);
        run.Run(seconds: 6);

        // The counter with a bonus beside it pays 12.
        Assert.Equal((312, "312"), (wallet.Coins, run.Find<CoinsUI>().Object.GetInChildren<Label>()!.Text));
        Assert.Equal(18, run.Find<UILevelScoreBonus>().TextTotal);
        // The reward panel has been answered by the advert, so its refusal must stay hidden. The
        // revive panel has not, so by now its own refusal has appeared.
        Assert.Equal((false, true), (reward.Object.Find("Window/No")!.IsActive, revive.Object.Find("Window/No")!.IsActive));
        Assert.Equal("1m22s", run.Find<TimerProgressBar>().Object.GetInChildren<Label>()!.Text);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_panel_that_is_opened_again_while_it_closes_stays_open()
    {
        using var run = Open("kit");
        run.Run(seconds: 0.5f);
        var panel = run.Find<SettingsPanelUI>();
        // The panel opens and begins to close without a frame between, and is toggled again 0.2 s
        // later. If the end of that close still took effect, the content would not be left visible
        // and interactable.
        panel.TogglePanel();
        panel.TogglePanel();
        run.Run(seconds: 0.2f);
        panel.TogglePanel();
        run.Run(seconds: 1);
        Assert.True(panel.Object.Find("Content")!.Get<CanvasGroup>() is { Alpha: 1, Interactable: true });
    }

    [Fact]
    public void The_performance_panel_changes_the_renderer_and_gives_materials_their_shaders_back()
    {
        using var run = Open("performance");
        run.Step();
        var tester = run.Find<PerfomanceTester>();
        var (sliders, buttons) = (new List<Slider>(), new List<Button>());
        tester.TogglePanel();
        // Sliders and buttons are picked by their order below Controls, so reordering that part of
        // the demo changes what each index means.
        tester.Object.Find("Inside/Controls")!.GetAllInChildren(sliders);
        tester.Object.Find("Inside/Controls")!.GetAllInChildren(buttons);
        void Click(int button) => ((IPointerClick)buttons[button]).OnPointerClick(default!);

        (sliders[0].Value, sliders[2].Value) = (50, 3);
        // This click applies the slider values: 50 becomes a resolution of 0.5, and 3 becomes 8
        // for anti-aliasing.
        Click(0);
        var drawing = run.World.Drawing;
        Assert.Equal((0.5f, 8, 0), (drawing.Resolution, drawing.AntiAliasing, drawing.ShadowReach));

        Click(4);
        Assert.Equal(MaterialKind.Solid, drawing.PlainMaterial.Kind);
        Click(3);
        // The first click on button 5 turns the plain material into a ghost, and the second has to
        // bring back the solid kind it had before.
        Click(5);
        Assert.Equal(MaterialKind.Ghost, drawing.PlainMaterial.Kind);
        Click(5);
        Assert.Equal(MaterialKind.Solid, drawing.PlainMaterial.Kind);
    }

    private static GameRun Open(string demo)
    {
        var run = new GameRun(firstStop: demo);
        run.Until(() => run.Scene == demo);
        return run;
    }
}
