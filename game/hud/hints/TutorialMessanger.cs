namespace Game.UI;

/// <summary>A bubble that unfolds and types what it has to say.</summary>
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

    public void SetText(LocalizationTextSetter textSetter)
    {
        textSetter.SetupText(_messageVisualizer);
        _textTween.Kill();
        _textTween = _messageVisualizer.TweenText(_messageVisualizer.Text, Settings.TextMessangerDuration).Ease(Settings.TextMessangerCurve);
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

public sealed class MessageInGameView : InGameView
{
    [Authored, FillsItself] private readonly TutorialMessanger _tutorialMessanger = null!;

    public override void OnInitializing() => _tutorialMessanger.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnTutorialMessangerSet += OnTutorialMessangerSet;
        Model.OnTutorialMessangerHide += OnTutorialMessangerHide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTutorialMessangerSet -= OnTutorialMessangerSet;
        Model.OnTutorialMessangerHide -= OnTutorialMessangerHide;
    }

    private void OnTutorialMessangerSet(LocalizationTextSetter textSetter)
    {
        _tutorialMessanger.Activate();
        _tutorialMessanger.Appear(() => _tutorialMessanger.SetText(textSetter));
    }

    private void OnTutorialMessangerHide()
    {
        _tutorialMessanger.CleanText();
        _tutorialMessanger.Disappear(_tutorialMessanger.Deactivate);
    }
}
