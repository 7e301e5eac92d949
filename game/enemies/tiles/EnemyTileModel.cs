/*
 * Passes the orders of EnemyTileController on to the tile views, one event for each order. Nothing
 * is remembered here: a view that subscribes late misses what was raised before, and an order
 * without subscribers does nothing.
 */
namespace Game.Entity;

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
