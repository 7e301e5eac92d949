/*
 * Tests the black cover that hides scene changes, and the looks it can have. The first two tests
 * follow the cover's alpha through a real start and real loads; the third copies each look from
 * its template and asks it to show and hide in many orders.
 */
using System.Numerics;
using Engine;
using Game.Core;
using Game.UI;
using Tests.Core;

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
        // A quarter of a second after the scene has come the cover is half open, yet the middle of
        // the screen must still catch touches. At 0.65 s both cover and shield are gone.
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

        // Without activation the load goes on in the background, so the cover must stay open.
        loader.LoadSceneAsync(loader.GetSceneByName("Intro"), allowSceneActivation: false);
        run.Run(seconds: 0.2f);
        Assert.Equal(0, cover.Alpha);

        // The game may stand still when a scene is left, but nobody should be locked out of the next one.
        run.World.Time.Scale = 0;
        // Here the cover has to close within the call itself, before the next frame, and to open
        // again although the time scale is 0.
        loader.LoadScene(loader.GetSceneByName("FirstLevel"));
        Assert.Equal(1, cover.Alpha);
        run.Run(seconds: 0.7f);
        Assert.Equal(0, cover.Alpha);
    }

    [Theory]
    [InlineData("circle")]
    [InlineData("logos")]
    [InlineData("scrolling")]
    [InlineData("up_to_down")]
    public void Each_look_ends_as_it_was_asked_last_and_says_so(string name)
    {
        using var run = new TestWorld();
        var look = run.World.Objects.Copy(run.World.Templates.Get($"kit/covers/{name}")).Get<BaseSceneFaderAnimation>()!;
        // The spot lies off the centre, at 0.3 of the width and height, so a sheet that covers
        // only the middle does not pass.
        var spot = new Vector3(run.World.Screen.Size * 0.3f, 0);
        var sheets = look.Transform.Children.Select(child => child.Object.Get<Image>()).OfType<Image>().ToList();
        var reports = new List<bool>();
        (bool Covers, Action Ask)[] requests =
        [
            (true, () => look.Show(() => reports.Add(true))), (false, () => look.Hide(() => reports.Add(false))),
            (true, look.ShowImmediately), (false, look.HideImmediately),
        ];
        run.Run(0.1f);

        // Four requests before, four after and three pauses make 48 rounds on the same object, so
        // each round begins where the last one ended. A pause of 0 asks for both without time
        // between them, and 2 s lets the first one finish.
        foreach (var (first, last, pause) in from first in requests from last in requests from pause in (float[])[0, 0.3f, 2] select (first, last, pause))
        {
            first.Ask();
            run.Run(pause);
            last.Ask();
            // Clearing after the last request drops what the first one has reported so far. A late
            // report from it would still show up below and fail the test.
            reports.Clear();
            run.Run(2);

            Assert.Equal(last.Covers, sheets.Any(sheet => sheet is { IsRunning: true, Alpha: > 0.01f, Transform.LocalScale.X: > 0.01f } && sheet.Rect.Contains(spot)));
            // Only Show and Hide, the first two requests, take a callback. They must report
            // exactly once, even if the look was already in the wanted state; the immediate ones
            // report nothing.
            Assert.Equal(requests[..2].Contains(last) ? [last.Covers] : [], reports);
        }
    }
}
