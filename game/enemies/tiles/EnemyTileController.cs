namespace Game.Entity;

/// <summary>The mark on the ground under an enemy that the player has noticed or aims at.</summary>
public sealed class EnemyTileController : BaseController<EnemyTileModel, EnemyTileView>
{
    public void SetNoticedColor() => model.CallNoticedColorSetEvent();

    public void SetTargetColor() => model.CallTargetColorSetEvent();

    public void NoticeRotateAround() => model.CallNoticeRotateAroundEvent();

    public void TargetRotateAround() => model.CallTargetRotateAroundEvent();

    public void Bounce() => model.CallBounceEvent();

    public void Hit() => model.CallHitEvent();

    public void StopAnimationsAround() => model.CallStopAnimationsEvent();
}

public abstract class EnemyTileView : Initiable<EnemyTileModel>;
