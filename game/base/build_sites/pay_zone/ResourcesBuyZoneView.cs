/*
 * Fills the counters from the list of payments that comes with each event and keeps no copy of it.
 * OnInit sets up the whole display, OnProgressUpdate only lowers the counts, and showing or hiding
 * switches the canvas without touching the counters.
 */
namespace Game.Entity;

/// <summary>Shows what is still owed, one counter for each resource of the price, or that nothing is.</summary>
public sealed class ResourcesBuyZoneView : BuyZoneView
{
    [Authored, FillsItself] private readonly Canvas _resourcesCanvas = null!;
    [Authored, FillsItself] private readonly ReadyBuildMessage _readyBuildMessage = null!;
    [Authored, FillsItself] private readonly List<ResourceRequestVisualizer> _visualizer = [];

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnProgressUpdate += OnProgressUpdate;
        Model.OnShow += OnShow;
        Model.OnHide += OnHide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInit -= OnInit;
        Model.OnProgressUpdate -= OnProgressUpdate;
        Model.OnShow -= OnShow;
        Model.OnHide -= OnHide;
    }

    private void OnInit(IReadOnlyList<ResourcePayProgression>? progressions)
    {
        // Clears everything first, because the loop below reaches only as many counters as there
        // are payments. With four counters and two resources, the last two stay off.
        _visualizer.ForEach(counter => counter.Deactivate());
        _readyBuildMessage.Deactivate();

        if (progressions is null)
            return;

        // Pairs by position and stops at the shorter list, so later updates must keep the order of
        // the payments.
        foreach (var (counter, owed) in _visualizer.Zip(progressions))
        {
            counter.SetResourceInf(owed.Resource.Icon, owed.ProgressionLeft);
            counter.Object.SetActive(!owed.IsCompleted);
        }

        // Also true for an empty list, which shows the message at once.
        if (progressions.All(owed => owed.IsCompleted))
            _readyBuildMessage.Activate();
    }

    private void OnProgressUpdate(IReadOnlyList<ResourcePayProgression> progressions)
    {
        foreach (var (counter, owed) in _visualizer.Zip(progressions))
        {
            counter.UpdateCount(owed.ProgressionLeft);

            // The ready message is not raised here, even after the last payment; it takes another
            // OnInit.
            if (owed.IsCompleted)
                counter.Deactivate();
        }
    }

    private void OnShow() => _resourcesCanvas.Object.SetActive(true);

    private void OnHide() => _resourcesCanvas.Object.SetActive(false);
}

/// <summary>Says that all is paid and a turret waits to be chosen.</summary>
public sealed class ReadyBuildMessage : Switchable;
