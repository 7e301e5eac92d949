namespace Brimvale.UI;

/// <summary>A screen that fades in and out. It is invisible until it is first shown.</summary>
public class BaseCanvasGroupUI : BaseUIBehaviour
{
    [Authored, FillsItself] private readonly CanvasGroup canvasGroup = null!;
    [Authored] private readonly float fadeTime = 0.5f;

    private Tween _fade;

    public override void Init()
    {
        base.Init();
        canvasGroup.Alpha = 0;
    }

    public override void Show()
    {
        base.Show();
        _fade.Kill();
        _fade = canvasGroup.TweenAlpha(1, fadeTime, from: 0);
    }

    public override void Hide()
    {
        _fade.Kill();
        _fade = canvasGroup.TweenAlpha(0, fadeTime, from: 1).OnDone(base.Hide);
    }
}
