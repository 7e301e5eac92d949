/*
 * Connects the model's events straight to the progress bar, which does the filling itself.
 */
namespace Game.UI;

public sealed class ProgressLootablePanelView : LootablePanelView
{
    [Authored, FillsItself] private readonly LootableProgressBar _progressBar = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += _progressBar.Init;
        Model.OnBarProgressionTimer += _progressBar.SetProgressionTimer;
    }

    public override void OnUnsubscribeEvents()
    {
        // Naming the same bar and method yields an equal delegate, so the subscription is found.
        Model.OnInit -= _progressBar.Init;
        Model.OnBarProgressionTimer -= _progressBar.SetProgressionTimer;
    }
}
