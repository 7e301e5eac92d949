namespace Game.UI;

/// <summary>Any workshop's offer: lets the arrow beside the icon float after it.</summary>
public sealed class ArrowToolUpgradeView : ToolUpgradeView
{
    [Authored] private readonly UiRect _arrow = null!;

    /// <summary>Seconds.</summary>
    [Authored] private readonly float _arrowFlowDelay;

    private FlowingIcon _flowingIcon = null!;

    public override void OnInitializing() => _flowingIcon = new FlowingIcon(_arrow);

    public override void OnSubscribeEvents() => Model.OnAppear += OnAppear;

    public override void OnUnsubscribeEvents()
    {
        Model.OnAppear -= OnAppear;
        _flowingIcon.Stop();
    }

    private void OnAppear() => _flowingIcon.Flow(_arrowFlowDelay);
}
