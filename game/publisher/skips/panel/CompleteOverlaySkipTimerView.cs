/*
 * Hides the overlay when the model takes on a timer and shows it when that timer completes. A skip
 * that leaves time over does not touch it, since only completion counts.
 */
namespace Game.UI;

/// <summary>Covers the skip buttons once there is nothing left to skip.</summary>
public sealed class CompleteOverlaySkipTimerView : SkipTimerView
{
    [Authored] private readonly Image _completeOverlay = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnInitialize += Hide;
        Model.OnComplete += Show;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= Hide;
        Model.OnComplete -= Show;
    }

    private void Hide() => _completeOverlay.Object.SetActive(false);

    private void Show() => _completeOverlay.Object.SetActive(true);
}
