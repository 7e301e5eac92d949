using Engine;
using Game.Core;
using Game.UI;
using Tests.Core;
using Tests.Ui;

namespace Tests.UiKit;

public sealed class SceneFaderTests
{
    [Fact]
    public void The_cover_is_there_from_the_first_frame_and_opens_when_a_scene_has_come()
    {
        using var run = new GameRun(firstStop: "FirstLevel");
        run.Step();
        var cover = run.Find<FaderBlackScreenAnimation>().Get<CanvasGroup>()!;
        var shield = run.Find<SceneFaderController>().Get<CanvasGroup>()!;
        Assert.Equal((1, true), (cover.Alpha, shield.BlocksTouches));

        run.Until(() => run.Scene == "FirstLevel");
        run.Run(seconds: 0.25f);
        Assert.InRange(cover.Alpha, 0.01f, 0.99f);
        Assert.True(run.World.Ui.ElementAt(run.World.Screen.Size / 2) is not null);

        run.Run(seconds: 0.4f);
        Assert.Equal((0, false), (cover.Alpha, shield.BlocksTouches));
    }

    [Fact]
    public void A_scene_that_is_only_prepared_leaves_the_present_one_in_view()
    {
        using var run = GameRun.InBareYard();
        run.Run(seconds: 1);
        var cover = run.Find<FaderBlackScreenAnimation>().Get<CanvasGroup>()!;
        var loader = run.Get<SceneLoader>();

        loader.LoadSceneAsync(loader.GetSceneByName("Intro"), allowSceneActivation: false);
        run.Run(seconds: 0.2f);
        Assert.Equal(0, cover.Alpha);

        // The game may stand still when a scene is left, but nobody should be locked out of the next one.
        run.World.Time.Scale = 0;
        loader.LoadScene(loader.GetSceneByName("FirstLevel"));
        Assert.Equal(1, cover.Alpha);
        run.Run(seconds: 0.7f);
        Assert.Equal(0, cover.Alpha);
    }

    [Fact]
    public void Logos_pop_up_one_after_the_other_and_forget_what_was_wanted_before()
    {
        using var ui = new UiWorld();
        var look = ui.Add<FaderLogosScaleAnimation>(0, 0, 100, 100);
        var (shown, hidden) = (0, 0);

        // Without logos only the time of one remains.
        look.Show(() => shown++);
        ui.Run(0.5f);
        look.Hide(() => hidden++);
        ui.Run(1.1f);
        Assert.Equal((0, 1), (shown, hidden));
    }
}
