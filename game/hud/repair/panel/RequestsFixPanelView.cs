/*
 * Maps the price onto a fixed list of windows by index. A full update shows or hides windows,
 * binds each to its resource and tells the model whether the apply button belongs there. A single
 * update finds its window by resource ID, so it needs an earlier full update to have bound the
 * windows.
 */
namespace Game.UI;

/// <summary>Shows each resource of the price in a request window.</summary>
public sealed class RequestsFixPanelView : FixPanelView
{
    [Authored, FillsItself] private readonly List<RequestWindowController> _windows = [];

    /// <summary>A price with more resources than this can never be paid.</summary>
    public int WindowCount => _windows.Count;

    public override void OnSubscribeEvents()
    {
        Model.OnProgressionUpdate += OnProgressionUpdate;
        Model.OnSingleProgressionUpdate += OnSingleProgressionUpdate;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnProgressionUpdate -= OnProgressionUpdate;
        Model.OnSingleProgressionUpdate -= OnSingleProgressionUpdate;
    }

    private static void ShowProgress(RequestWindowController window, RepairableProgression progression)
    {
        window.SetCounter(progression.Progression, progression.Target);

        // Tested first, so a paid resource shows as completed even while storage still holds some
        // of it.
        if (progression.IsCompleted)
            window.SetAsCompleted();
        else if (progression.IsInStorage)
            window.SetAsAvailable();
        else
            window.SetAsUnavailable();
    }

    private void OnProgressionUpdate(IReadOnlyList<RepairableProgression> progressions)
    {
        foreach (var (index, window) in _windows.Index())
            window.Object.SetActive(index < progressions.Count);

        // Zip stops at the shorter list: three windows and a price of two leave the third window
        // hidden and untouched.
        foreach (var (window, progression) in _windows.Zip(progressions))
        {
            window.Init(progression.Data);
            window.SetIcon(progression.Data.Icon);
            ShowProgress(window, progression);
        }

        // An empty price counts as paid too, because All is true for no entries.
        if (progressions.All(static progression => progression.IsCompleted))
            Model.CallApplyEnableEvent();
        else
            Model.CallAppyDisableEvent();
    }

    private void OnSingleProgressionUpdate(RepairableProgression progression)
    {
        if (_windows.Find(candidate => candidate.Data?.ID == progression.Data.ID) is not { } window)
            return;

        ShowProgress(window, progression);
        window.UpdateTween();

        if (progression.IsCompleted)
            window.CompleteTween();
    }
}
