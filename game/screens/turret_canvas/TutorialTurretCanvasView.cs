/*
 * Shows the hand after a configured delay and takes it away when the tutorial step ends. The panel
 * is looked up only after the delay, from the list that the progress view keeps.
 */
namespace Game.UI;

/// <summary>Points the tutorial's hand at the first turret's claim button, and lets it follow that panel.</summary>
public sealed class TutorialTurretCanvasView : TurretCanvasView
{
    [Authored, FillsItself] private readonly HandTutorial _handTutorial = null!;

    private Routine? _delayedHandTutorial;
    private Transform? _home;

    public override void OnInitializing()
    {
        _home = _handTutorial.Transform.Parent;
        _handTutorial.Deactivate();
    }

    public override void OnSubscribeEvents()
    {
        Model.OnTurretClaimHandTutorial += Show;
        Model.OnHandTutorialDeactivate += Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnTurretClaimHandTutorial -= Show;
        Model.OnHandTutorialDeactivate -= Hide;
    }

    private void Show()
    {
        // A repeated call restarts the delay instead of leaving two routines pending.
        Stop(_delayedHandTutorial);
        _delayedHandTutorial = Run(ShowLater());
    }

    private IEnumerator<Wait> ShowLater()
    {
        yield return Wait.Seconds(GameConfig.Instance.UI.HandTutorial.AppearDelay);

        // Takes the oldest panel: with two shown, the first in the list. With none left after the
        // delay, no hand appears.
        if (Model.Progresses is not [var panel, ..])
            yield break;

        _handTutorial.Activate();
        _handTutorial.PlayPressAt(panel.ClaimHandPoint, isFreeParent: false);
    }

    private void Hide()
    {
        // Without this, a hand still waiting for its delay would appear after the step has ended.
        Stop(_delayedHandTutorial);
        _handTutorial.Deactivate();
        _handTutorial.Transform.SetParent(_home);
    }
}
