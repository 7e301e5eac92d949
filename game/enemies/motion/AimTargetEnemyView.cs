namespace Game.Entity;

/// <summary>Tells everybody who aims at the enemy where to aim.</summary>
public sealed class AimTargetEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly AimTargetPoint _targetPoint = null!;

    public override void OnSubscribeEvents() => Model.OnAimTargetPointRequest = OnAimTargetPointRequest;

    private AimTargetPoint OnAimTargetPointRequest() => _targetPoint;
}
