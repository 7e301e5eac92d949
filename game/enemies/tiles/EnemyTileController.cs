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

public sealed class EnemyTileModel : BaseModel
{
    public event Action? OnNoticedColorSet;
    public event Action? OnTargetColorSet;
    public event Action? OnNoticeRotateAround;
    public event Action? OnTargetRotateAround;
    public event Action? OnBounce;
    public event Action? OnHit;
    public event Action? OnStopAnimations;

    public void CallNoticedColorSetEvent() => OnNoticedColorSet?.Invoke();

    public void CallTargetColorSetEvent() => OnTargetColorSet?.Invoke();

    public void CallNoticeRotateAroundEvent() => OnNoticeRotateAround?.Invoke();

    public void CallTargetRotateAroundEvent() => OnTargetRotateAround?.Invoke();

    public void CallBounceEvent() => OnBounce?.Invoke();

    public void CallHitEvent() => OnHit?.Invoke();

    public void CallStopAnimationsEvent() => OnStopAnimations?.Invoke();
}
