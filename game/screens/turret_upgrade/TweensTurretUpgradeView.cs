namespace Game.UI;

/// <summary>Lets the turret's picture and the arrow beside it float.</summary>
public sealed class TweensTurretUpgradeView : TurretUpgradeView
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly UiRect _arrow = null!;

    /// <summary>Seconds by which the arrow follows the picture.</summary>
    [Authored] private readonly float _arrowFlowDelay = 0.2f;

    private FlowingIcon _iconFlow = null!;
    private FlowingIcon _arrowFlow = null!;

    public override void OnInitializing() => (_iconFlow, _arrowFlow) = (new FlowingIcon(_icon.Rect), new FlowingIcon(_arrow));

    public override void OnSubscribeEvents()
    {
        _iconFlow.Flow(delay: 0);
        _arrowFlow.Flow(_arrowFlowDelay);
    }

    public override void OnUnsubscribeEvents()
    {
        _iconFlow.Stop();
        _arrowFlow.Stop();
    }
}
