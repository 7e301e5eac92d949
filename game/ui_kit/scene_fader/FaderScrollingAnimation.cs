/*
 * Fades a picture, a circle and a text group together, while the picture moves left by its own
 * width. The tweens run in real time, so a paused game doesn't hold them up. The picture's fade is
 * the leading one: it carries the callback and, while showing, writes the text.
 */
namespace Game.UI;

/// <summary>A wide picture that passes by while the cover comes.</summary>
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

    public override void Show(Action? callback)
    {
        var picture = fadeImage.Transform;
        var width = fadeImage.PreferredSize.X;
        // A scroll from an earlier Show may still be running and would pull against the new one;
        // the reset then lets each scroll begin at the same place.
        World.Tweens.Kill(picture);
        picture.Position = Vector3.Zero;

        loadingTextCanvas.TweenAlpha(1, fadeTime).Ease(fadeEase).Real();
        loadingCircle.TweenAlpha(1, fadeTime).Ease(fadeEase).Real();
        fadeImage.TweenAlpha(1, fadeTime).Ease(fadeEase).OnUpdate(WriteText).OnDone(callback).Real();
        // The scroll outlasts the fade by far: by default the callback comes after 0.5 seconds,
        // and the picture moves for 20 * 0.5 = 10.
        picture.TweenPosition(new Vector3(-width, 0, 0), ScrollFades * fadeTime).Real();
        loadingCircle.Transform.TweenLocalAngles(new Vector3(0, 0, -width), ScrollFades * fadeTime).Ease(Ease.Linear).Real();
    }

    /// <summary>
    /// Leaves the scroll alone, so the picture keeps moving while it fades.
    /// </summary>
    public override void Hide(Action? callback)
    {
        loadingTextCanvas.TweenAlpha(0, fadeTime).Real();
        loadingCircle.TweenAlpha(0, fadeTime).Real();
        fadeImage.TweenAlpha(0, fadeTime).Ease(fadeEase).OnDone(callback).Real();
    }

    public override void ShowImmediately()
    {
        Object.SetActive(true);
        SetAll(alpha: 1);
    }

    public override void HideImmediately() => SetAll(alpha: 0);

    private void SetAll(float alpha)
    {
        fadeImage.Alpha = loadingTextCanvas.Alpha = alpha;
        // WriteText runs only during the fade of Show, so an immediate change shows no words.
        loadingText.Text = "";
    }

    private void WriteText() => LoadingText.Write(loadingText, loadingTextStr, dotsSpeed);
}
