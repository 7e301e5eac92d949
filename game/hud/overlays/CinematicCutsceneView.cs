/*
 * Slides two black bars in and out of the picture at the model's request. Position 0 is in view,
 * and the offset from the settings is out of it.
 */
namespace Game.UI;

public sealed class CinematicCutsceneView : CutsceneUIView
{
    [Authored] private readonly UiRect _upper = null!;
    [Authored] private readonly UiRect _down = null!;

    private static CutsceneUIBlock Settings => GameConfig.Instance.UI.Cutscene;

    public override void OnSubscribeEvents()
    {
        Model.OnCinematicModeEnter += OnCinematicModeEnter;
        Model.OnCinematicModeExit += OnCinematicModeExit;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnCinematicModeEnter -= OnCinematicModeEnter;
        Model.OnCinematicModeExit -= OnCinematicModeExit;
    }

    private void OnCinematicModeEnter(bool isImmediate)
    {
        if (isImmediate)
            (_upper.AnchoredPosition, _down.AnchoredPosition) = (Vector2.Zero, Vector2.Zero);

        // Needed for an immediate entry too, since it kills an exit still running, which would
        // pull the bars out again.
        Slide(0, null);
    }

    private void OnCinematicModeExit(Action? onComplete) => Slide(Settings.CinematicOffset, onComplete);

    private void Slide(float offset, Action? onComplete)
    {
        World.Tweens.Kill(_upper);
        World.Tweens.Kill(_down);
        SlideBar(_upper, offset);
        // The bars part in opposite directions: an offset of 200 sends the upper to 200 and the
        // lower to -200. Both take equally long, so the callback hangs on one alone and runs once.
        SlideBar(_down, -offset).OnDone(onComplete);
    }

    private static Tween SlideBar(UiRect bar, float to) =>
        bar.TweenAnchoredY(to, Settings.CinematicModeDuration).Ease(Settings.CinematicModeCurve);
}
