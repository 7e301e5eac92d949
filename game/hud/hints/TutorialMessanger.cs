namespace Game.UI;

/// <summary>The tutorial's speech bubble: it unfolds and types its text.</summary>
public sealed class TutorialMessanger : Switchable
{
    private static readonly Vector3 Folded = new(1, 0, 1);

    [Authored] private readonly Label _messageVisualizer = null!;

    private Tween _appearanceTween;
    private Tween _textTween;

    private static TutorialUIBlock Settings => GameConfig.Instance.UI.Tutorial;

    public void Appear(Action? onComplete)
    {
        CleanText();
        Transform.LocalScale = Folded;
        Scale(Vector3.One, onComplete);
    }

    public void Disappear(Action? onComplete) => Scale(Folded, onComplete);

    /// <summary>The words take their places at once, so that no line breaks anew while they are typed.</summary>
    public void SetText(LocalizationTextSetter textSetter)
    {
        textSetter.SetupText(_messageVisualizer);
        _textTween.Kill();
        _textTween = _messageVisualizer.TweenRevealed(1, Settings.TextMessangerDuration, from: 0).Ease(Settings.TextMessangerCurve);
    }

    public void CleanText()
    {
        _textTween.Kill();
        _messageVisualizer.Text = "";
    }

    private void Scale(Vector3 to, Action? onComplete)
    {
        _appearanceTween.Kill();
        _appearanceTween = Transform.TweenScale(to, Settings.AppearanceDuration).Ease(Settings.AppearanceCurve).OnDone(onComplete);
    }
}
