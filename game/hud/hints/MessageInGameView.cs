/*
 * Shows and hides the tutorial's speech bubble as the Model asks.
 */
namespace Game.UI;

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
        // The text is set only when the bubble has unfolded: Appear empties the label first, and
        // typing would otherwise run inside a folded bubble.
        _tutorialMessanger.Appear(() => _tutorialMessanger.SetText(textSetter));
    }

    private void OnTutorialMessangerHide()
    {
        _tutorialMessanger.CleanText();
        // Switched off only after folding; at once it would vanish without its animation.
        _tutorialMessanger.Disappear(_tutorialMessanger.Deactivate);
    }
}
