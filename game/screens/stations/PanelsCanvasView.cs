/*
 * Turns the canvas model's events into panel switches and calls on the progress panel. Two
 * strategies share one array of both panels, so applying either hides both before it shows its
 * own. Starting progress, restoring it and restoring a claim switch to the progress panel first
 * and then set its state. The blend and claim events go straight to that panel without a switch.
 */
namespace Game.UI;

/// <summary>Switches between a station's offer and its progress panel. It lies on the canvas, and hides both when that goes off.</summary>
public abstract class PanelsCanvasView<T, TKind> : Initiable<T> where T : StationCanvasModel
{
    [Authored] private readonly IStategyActivator _offer = null!;
    [Authored, FillsItself] private readonly BaseWorkshopProgressionController<TKind> _progression = null!;

    private BaseStrategy _offerStrategy = null!;
    private BaseStrategy _progressStrategy = null!;

    public override void OnInitializing()
    {
        // The strategies must exist before OnSubscribeEvents runs, since it takes a handler from
        // one of them and would fail on null.
        IStategyActivator[] panels = [_offer, _progression];
        (_offerStrategy, _progressStrategy) = (new(_offer, panels), new(_progression, panels));
    }

    public override void OnSubscribeEvents()
    {
        Model.OnActivateUpgrade += _offerStrategy.Apply;
        Model.OnActivateProgress += OnActivateProgress;
        Model.OnBlendProgress += _progression.BlendProgress;
        Model.OnBlendComplete += _progression.BlendComplete;
        Model.OnActivateClaim += _progression.ActivateClaimButton;
        Model.OnProgressRestore += OnProgressRestore;
        Model.OnClaimRestore += OnClaimRestore;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnActivateUpgrade -= _offerStrategy.Apply;
        Model.OnActivateProgress -= OnActivateProgress;
        Model.OnBlendProgress -= _progression.BlendProgress;
        Model.OnBlendComplete -= _progression.BlendComplete;
        Model.OnActivateClaim -= _progression.ActivateClaimButton;
        Model.OnProgressRestore -= OnProgressRestore;
        Model.OnClaimRestore -= OnClaimRestore;
    }

    public override void OnInitedDisable() => HidePanels();

    protected void HidePanels()
    {
        _offer.Deactivate();
        _progression.Deactivate();
    }

    private void OnActivateProgress()
    {
        // The skip button comes after the switch, because Apply deactivates the progress panel too
        // before showing it.
        _progressStrategy.Apply();
        _progression.ActivateSkipButton();
    }

    private void OnProgressRestore()
    {
        _progressStrategy.Apply();
        _progression.ProgressRestore();
    }

    private void OnClaimRestore()
    {
        _progressStrategy.Apply();
        _progression.ClaimRestore();
    }
}

/// <summary>
/// Binds the switch to the crafting canvas, so the progress panel it takes must be one typed for
/// CraftData.
/// </summary>
public sealed class PanelsCraftCanvasView : PanelsCanvasView<CraftCanvasModel, CraftData>;
