/*
 * Checks the cover that hides the view and the bars that frame a film. Tests raise UI events, let
 * the configured durations pass and read the alpha, the position and the callbacks gathered in
 * _ends. Most waits stop 0.05 seconds to one side of a duration, so that rounding of steps does
 * not decide the result.
 */
using Engine;
using Game.Config;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Hud;

public sealed class FadeTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();
    private readonly List<string> _ends = [];

    private static FadeBlock Settings => GameConfig.Instance.UI.Fade;

    private SceneObject Cover => _run.Find<FadeController>().Object.Find("Cover")!;

    /// <summary>
    /// Inactive children are included because the cover is switched off once it is open, and its
    /// alpha is still read then.
    /// </summary>
    private float Alpha => Cover.GetInChildren<Image>(includeInactive: true)!.Alpha;

    [Fact]
    public void The_view_is_covered_and_opened_while_the_game_stands_still()
    {
        // With the time scale at zero, a fade that followed game time would never move.
        _run.World.Time.Scale = 0;
        GameRun.Raise(new UIEvents.OnFadeIn(() => _ends.Add("covered")));
        _run.Run(Settings.FadeDuration / 2);
        Assert.InRange(Alpha, 0.1f, 0.95f);

        // Who changes his mind half-way begins from there, and the first request is forgotten.
        GameRun.Raise(new UIEvents.OnFadeOut(() => _ends.Add("open")));
        _run.Run(Settings.FadeDelay + Settings.FadeDuration - 0.05f);
        // Opening takes the delay plus the duration. Just before that the cover is still active
        // and neither callback has run.
        Assert.Equal((0, true), (_ends.Count, Cover.IsActive));
        _run.Run(seconds: 0.1f);
        Assert.Equal(["open"], _ends);
        Assert.Equal((0, false), (Alpha, Cover.IsActive));
    }

    [Fact]
    public void The_view_can_be_covered_and_opened_at_once()
    {
        GameRun.Raise(new UIEvents.OnImmediatelyFadeIn());
        Assert.Equal((1, true), (Alpha, Cover.IsActive));
        GameRun.Raise(new UIEvents.OnImmediatelyFadeOut());
        Assert.Equal((0, false), (Alpha, Cover.IsActive));

        // A request without a callback is valid and must still finish.
        GameRun.Raise(new UIEvents.OnFadeIn(null));
        _run.Run(Settings.FadeDuration + 0.05f);
        Assert.Equal(1, Alpha);
    }

    [Fact]
    public void Bars_slide_in_for_a_film_and_out_after_it()
    {
        GameRun.Raise(new UIEvents.OnCutsceneUIActivate());
        var bar = (UiRect)_run.Get<CutsceneUIController>().Object.Find("Upper")!.Transform;
        Assert.Equal(GameConfig.Instance.UI.Cutscene.CinematicOffset, bar.AnchoredPosition.Y);

        GameRun.Raise(new UIEvents.OnCinematicModeEnter());
        _run.Run(GameConfig.Instance.UI.Cutscene.CinematicModeDuration + 0.05f);
        Assert.Equal(0, bar.AnchoredPosition.Y);

        GameRun.Raise(new UIEvents.OnCinematicModeExit(() => _ends.Add("out")));
        _run.Run(GameConfig.Instance.UI.Cutscene.CinematicModeDuration + 0.05f);
        // The bar is back at its starting offset, and the callback has run once.
        Assert.Equal((GameConfig.Instance.UI.Cutscene.CinematicOffset, 1), (bar.AnchoredPosition.Y, _ends.Count));
    }

    public void Dispose() => _run.Dispose();
}
