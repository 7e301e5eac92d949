/*
 * Drives the progress bar from the model's events and lets the bar and its text bounce in when the
 * panel appears. New work passes through OnInit and then receives its duration; restored work
 * receives its duration and remaining time instead. A claim or a blend to the finished look
 * switches the bar off.
 */
namespace Game.UI;

/// <summary>Any station's progress: fills the bar while the work runs, and hides it once the work is done.</summary>
public sealed class BarToolProgressionView : ToolProgressionView
{
    [Authored, FillsItself] private readonly ProgressBar _progressBar = null!;
    [Authored] private readonly UiRect _progressBarRT = null!;
    [Authored] private readonly UiRect _progressText = null!;

    /// <summary>Seconds by which the text pops up after the bar.</summary>
    [Authored] private readonly float _progressTextDelay;

    private BounceScaler _progressBarScaler = null!;
    private BounceScaler _progressTextScaler = null!;

    public override void OnInitializing() => (_progressBarScaler, _progressTextScaler) = (new(_progressBarRT), new(_progressText));

    public override void OnSubscribeEvents()
    {
        Model.OnAppear += OnAppear;
        Model.OnInit += OnInit;
        Model.OnBarProgressionTimer += _progressBar.SetProgressionTimer;
        // This event carries two numbers, the duration and the time left, so it binds to another
        // overload than the line above, which passes the duration alone.
        Model.OnProgressionTimerRestore += _progressBar.SetProgressionTimer;
        Model.OnProgressRestore += _progressBar.Activate;
        Model.OnActivateClaim += _progressBar.Deactivate;
        Model.OnBlendComplete += _progressBar.Deactivate;
        Model.OnClaimRestore += _progressBar.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        Model.OnInit -= OnInit;
        Model.OnBarProgressionTimer -= _progressBar.SetProgressionTimer;
        Model.OnProgressionTimerRestore -= _progressBar.SetProgressionTimer;
        Model.OnProgressRestore -= _progressBar.Activate;
        Model.OnActivateClaim -= _progressBar.Deactivate;
        Model.OnBlendComplete -= _progressBar.Deactivate;
        Model.OnClaimRestore -= _progressBar.Deactivate;
        _progressBarScaler.Stop();
        _progressTextScaler.Stop();
    }

    private void OnAppear()
    {
        _progressBarScaler.Bounce();
        _progressTextScaler.Bounce(_progressTextDelay);
    }

    private void OnInit()
    {
        // An earlier claim may have left the bar switched off, so new work switches it on again.
        // The controller raises this event before it sends the duration.
        _progressBar.Activate();
        _progressBar.Init();
    }
}
