namespace Game.Entity;

/// <summary>Hands the model the point at which weapons aim.</summary>
public sealed class AimTargetEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly AimTargetPoint _targetPoint = null!;

    public override void OnSubscribeEvents() => Model.OnAimTargetPointRequest = OnAimTargetPointRequest;

    private AimTargetPoint OnAimTargetPointRequest() => _targetPoint;
}
