namespace Game.Events;

public static class CraftEvent
{
    public sealed record OnActivation;
    public sealed record OnDeactivation;
    public sealed record OnUpdatePosition(Vector3 WorldPosition);
    public sealed record OnResourcesSwap;
    public sealed record OnSwapInit(CraftData Craft);
    public sealed record OnResourcesSwapApply(int ResourceSwap);
    public sealed record OnResourceInit(Sprite ResourceIcon);
    public sealed record OnTimerInit(Timer Timer, float Duration);
    public sealed record OnTimerRestoredInit(Timer Timer, float Duration, float LeftDuration);
    public sealed record OnTimerUpgrade(TimeSpan Time);
    public sealed record OnSkipActivate;
    public sealed record OnSkipDeactivate;
    public sealed record OnTimerSkip;
    public sealed record OnTimeSkipRequest(Action<int>? OnRequest);
    public sealed record OnProgressRestore;
    public sealed record OnBlendProgress;
    public sealed record OnBlendComplete;
    public sealed record OnClaim;
    public sealed record OnClaimClick;
    public sealed record OnClaimRestore;
}
