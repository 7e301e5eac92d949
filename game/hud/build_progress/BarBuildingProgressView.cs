namespace Game.UI;

/// <summary>Fills the bar over the time of the timer, and hides it at the end together with all that it carries.</summary>
public sealed class BarBuildingProgressView : BuildingProgressView
{
    [Authored, FillsItself] private readonly BuildingProgressBar _progressBar = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnBarProgressionTimer += _progressBar.SetProgressionTimer;
        Model.OnBarProgressionRestoreInit += _progressBar.SetProgressionTimer;
        Model.OnComplete += _progressBar.Deactivate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInit -= OnInit;
        Model.OnBarProgressionTimer -= _progressBar.SetProgressionTimer;
        Model.OnBarProgressionRestoreInit -= _progressBar.SetProgressionTimer;
        Model.OnComplete -= _progressBar.Deactivate;
    }

    private void OnInit()
    {
        _progressBar.Activate();
        _progressBar.Init();
    }
}

public sealed class BuildingProgressBar : BaseProgressBar;
