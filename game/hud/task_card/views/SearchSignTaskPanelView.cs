namespace Game.UI;

/// <summary>Lets the magnifying glass bob, which invites a press on the card. It goes when there are no more tasks.</summary>
public sealed class SearchSignTaskPanelView : TaskPanelView
{
    [Authored, FillsItself] private readonly SearchSign _searchSign = null!;
    [Authored] private readonly UiRect _targetIcon = null!;

    private Tween _iconFlowing;
    private float _restY;

    public override void OnInitializing() => _restY = _targetIcon.AnchoredPosition.Y;

    public override void OnSubscribeEvents()
    {
        var settings = GameConfig.Instance.UI.TaskPanel;
        Model.OnComingSoonMode += _searchSign.Deactivate;

        _iconFlowing = _targetIcon.TweenAnchoredY(_restY + settings.TaskTargetFlowingOffset, settings.TaskTargetFlowingDuration, from: _restY)
            .Ease(settings.TaskTargetFlowingCurve)
            .Loops(-1, LoopKind.Yoyo);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnComingSoonMode -= _searchSign.Deactivate;
        _iconFlowing.Kill();
    }
}

public sealed class SearchSign : Switchable;
