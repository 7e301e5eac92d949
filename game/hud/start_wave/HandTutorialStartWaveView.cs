/*
 * Shows the tutorial hand at the authored point when the tutorial starts, and hides it on
 * completion or when the view is switched off.
 */
namespace Game.UI;

public sealed class HandTutorialStartWaveView : StartWaveUIView
{
    [Authored] private readonly HandTutorial _handTutorial = null!;
    [Authored] private readonly UiRect _handPoint = null!;

    /// <summary>
    /// Keeps the hand off the screen until a tutorial asks for it.
    /// </summary>
    public override void OnInitializing() => _handTutorial.Deactivate();

    public override void OnSubscribeEvents()
    {
        Model.OnStartTutorial += OnStartTutorial;
        Model.OnTutorialComplete += _handTutorial.Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnStartTutorial -= OnStartTutorial;
        Model.OnTutorialComplete -= _handTutorial.Hide;
    }

    public override void OnInitedDisable() => _handTutorial.Hide();

    private void OnStartTutorial() => _handTutorial.PressSoonAt(_handPoint, this);
}
