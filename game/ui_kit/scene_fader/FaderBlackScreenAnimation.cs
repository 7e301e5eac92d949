namespace Game.UI;

/// <summary>A plain cover with a turning circle. Whatever it was doing is done at once when it is asked for something else.</summary>
public sealed class FaderBlackScreenAnimation : BaseSceneFaderAnimation
{
    [Authored] private readonly float fadeTime = 0.5f;
    [Authored] private readonly Ease fadeEase = Ease.OutQuad;
    [Authored] private readonly CanvasGroup content = null!;
    [Authored] private readonly Image circle = null!;
    [Authored] private readonly Label loadingText = null!;
    [Authored] private readonly LocalizationObject loadingTextStr = null!;
    [Authored] private readonly float dotsSpeed = 1;
    [Authored] private readonly float circleRotateTime = 5;

    private Tween rotateCircleTween;

    public override void Show(Action? callback)
    {
        Fade(1).OnUpdate(WriteText).OnDone(callback);
        rotateCircleTween.Kill();
        rotateCircleTween = circle.Transform.TweenLocalAngles(new Vector3(0, 0, -360), circleRotateTime, Turning.Full).Loops(-1).Real();
    }

    public override void Hide(Action? callback) => Fade(0).OnDone(() =>
    {
        rotateCircleTween.Kill();
        callback?.Invoke();
    });

    public override void ShowImmediately()
    {
        World.Tweens.Complete(content);
        Object.SetActive(true);
        content.Alpha = 1;
    }

    public override void HideImmediately()
    {
        World.Tweens.Complete(content);
        content.Alpha = 0;
    }

    /// <summary>In real time: a scene may be left while the game is paused, and the player must not stay locked out.</summary>
    private Tween Fade(float alpha)
    {
        World.Tweens.Complete(content);
        return content.TweenAlpha(alpha, fadeTime).Ease(fadeEase).Real();
    }

    private void WriteText() => LoadingText.Write(loadingText, loadingTextStr, dotsSpeed);
}
