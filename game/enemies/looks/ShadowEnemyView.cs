namespace Game.Entity;

/// <summary>The shadow climbs with the figure, which is ahead of its object on the fence. The dead cast none: they sink.</summary>
public sealed class ShadowEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly ActivatableObject _activatableObject = null!;

    private Tween _climb;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnClimbFence += OnClimbFence;
        Model.OnClimbFenceOver += Return;
        Model.OnDead += _activatableObject.Deactivate;
    }

    private void OnInit()
    {
        Return();
        _activatableObject.Activate();
    }

    private void OnClimbFence() =>
        _climb = _activatableObject.Transform.TweenLocalZ(Model.EnemyData.FenceClimbOffset, Model.EnemyData.FenceClimbDuration).Ease(Ease.InOutSine);

    private void Return()
    {
        _climb.Kill();
        _activatableObject.Transform.LocalPosition = Vector3.Zero;
    }
}
