/*
 * Fades a picture, a loading circle and a text through one shared alpha, while separate, longer
 * tweens move the picture and turn the circle. Fade and JumpTo both finish the running fade first,
 * so only one drives the alpha at a time.
 */
namespace Game.UI;

/// <summary>A wide picture that passes by while the cover comes. A running fade is done at once when another is asked for.</summary>
public sealed class FaderScrollingAnimation : BaseSceneFaderAnimation
{
    /// <summary>The picture passes by in so many times the time of a fade.</summary>
    private const float ScrollFades = 20;

    [Authored] private readonly float fadeTime = 0.5f;
    [Authored] private readonly Ease fadeEase = Ease.OutQuad;
    [Authored] private readonly Image fadeImage = null!;
    [Authored] private readonly Image loadingCircle = null!;
    [Authored] private readonly CanvasGroup loadingTextCanvas = null!;
    [Authored] private readonly Label loadingText = null!;
    [Authored] private readonly LocalizationObject loadingTextStr = null!;
    [Authored] private readonly float dotsSpeed = 1;

    private Tween _fade;

    public override void Show(Action? callback)
    {
        var (picture, circle) = (fadeImage.Transform, loadingCircle.Transform);
        var width = fadeImage.PreferredSize.X;
        // Old scrolls are killed before the reset below, or they would carry the picture and the
        // circle away from their start.
        World.Tweens.Kill(picture);
        World.Tweens.Kill(circle);
        picture.Position = circle.LocalAngles = Vector3.Zero;

        // The text is written only while this fade updates, and the callback waits for the fade,
        // not for the scroll, which takes 10 seconds by default.
        Fade(1).OnUpdate(WriteText).OnDone(callback);
        picture.TweenPosition(new Vector3(-width, 0, 0), ScrollFades * fadeTime).Real();
        // The width also serves as degrees: 1800 makes five turns.
        circle.TweenLocalAngles(new Vector3(0, 0, -width), ScrollFades * fadeTime).Ease(Ease.Linear).Real();
    }

    public override void Hide(Action? callback) => Fade(0).OnDone(callback);

    public override void ShowImmediately()
    {
        Object.SetActive(true);
        JumpTo(alpha: 1);
    }

    public override void HideImmediately() => JumpTo(alpha: 0);

    private Tween Fade(float alpha)
    {
        // Completed before the new start is read, so a Hide during Show fades from full alpha.
        _fade.Complete();
        return _fade = World.Tweens.Float(fadeImage.Alpha, alpha, fadeTime, SetAlpha).Ease(fadeEase).On(this).Real();
    }

    private void JumpTo(float alpha)
    {
        _fade.Complete();
        // Set after completing, which would otherwise overwrite it with the old fade's end value.
        SetAlpha(alpha);
        loadingText.Text = "";
    }

    private void SetAlpha(float alpha) => fadeImage.Alpha = loadingCircle.Alpha = loadingTextCanvas.Alpha = alpha;

    private void WriteText() => LoadingText.Write(loadingText, loadingTextStr, dotsSpeed);
}
