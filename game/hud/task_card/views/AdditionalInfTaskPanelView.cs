/*
 * Switches and fills the tool line and the resource line on OnToolInf and OnResourceInf, which
 * TaskPanelController raises from task events. Both lines start hidden and are hidden again when
 * the card appears, renews or completes, so that they do not describe a task that has gone.
 */
namespace Game.UI;

/// <summary>Shows the line under the card that names the tool or the resources which the task still needs.</summary>
public sealed class AdditionalInfTaskPanelView : TaskPanelView
{
    [Authored, FillsItself] private readonly ToolAdditionalInf _toolAdditionalInf = null!;
    [Authored, FillsItself] private readonly ResourceAdditionalInf _resourceAdditionalInf = null!;

    public override void OnInitializing() => Hide();

    public override void OnSubscribeEvents()
    {
        Model.OnToolInf += OnToolInf;
        Model.OnResourceInf += OnResourceInf;
        Model.OnAppear += Hide;
        Model.OnRenew += Hide;
        Model.OnComplete += Hide;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnToolInf -= OnToolInf;
        Model.OnResourceInf -= OnResourceInf;
        Model.OnAppear -= Hide;
        Model.OnRenew -= Hide;
        Model.OnComplete -= Hide;
    }

    /// <summary>
    /// Leaves the resource line alone, as OnResourceInf leaves this one, so both can be visible for
    /// one task.
    /// </summary>
    private void OnToolInf(ToolData tool, bool isSatisfied)
    {
        _toolAdditionalInf.Activate();
        _toolAdditionalInf.Initialize(tool, isSatisfied);
    }

    private void OnResourceInf(IReadOnlyList<ResourceCapacity> resources)
    {
        _resourceAdditionalInf.Activate();
        _resourceAdditionalInf.Init(resources);
    }

    private void Hide()
    {
        _toolAdditionalInf.Deactivate();
        _resourceAdditionalInf.Deactivate();
    }
}
