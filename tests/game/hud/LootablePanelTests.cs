/*
 * Follows one lootable panel, copied from its template into a bare yard, through its timer, an
 * interrupted fade and a completed one.
 */
using Engine;
using Game.UI;
using Tests.Core;

namespace Tests.Hud;

public sealed class LootablePanelTests
{
    [Fact]
    public void The_panel_fills_its_bar_and_goes_off_after_its_fade_unless_it_is_called_back()
    {
        using var run = GameRun.InBareYard();
        var panel = run.World.Objects.Copy(run.World.Templates.Get<LootablePanelController>("hud/recovering_lootable"));
        panel.ActivatePanel();
        panel.SetBarProgressionTimer(2);
        panel.UpdateTimer("2s");
        run.Run(1);

        // One of the timer's two seconds has passed, so the bar is half full, give or take a
        // frame.
        Assert.Equal(0.5f, panel.Object.GetInChildren<LootableProgressBar>()!.Transform.Children[0].Object.Get<Image>()!.Fill, 0.02f);
        Assert.Equal("2s", panel.Object.GetInChildren<Label>()!.Text);

        panel.DeactivatePanel();
        run.Run(0.1f);
        // The panel is called back 0.1 seconds into its fade. The old fade must not switch it off
        // later.
        panel.ActivatePanel();
        run.Run(1);
        Assert.Equal((true, 1), (panel.IsRunning, panel.Get<CanvasGroup>()!.Alpha));

        panel.DeactivatePanel();
        run.Run(0.3f);
        Assert.False(panel.IsRunning);
        Assert.Empty(run.Errors);
    }
}
