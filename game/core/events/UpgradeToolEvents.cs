/*
 * Follows a tool upgrade from activation through the countdown and the claim to its result. A
 * countdown begins with OnTimerInit, or with OnTimerRestoredInit, which adds the time left.
 * Skipping, progress and claiming have separate signals, so a panel can react to each step alone.
 */
namespace Game.Events;

public static class UpgradeToolEvents
{
    public sealed record OnActivation;
    public sealed record OnDeactivation;
    /// <summary>
    /// Can't be changed after creation, unlike the payload in StationEvents, so a new position
    /// needs a new object.
    /// </summary>
    public sealed record OnUpdatePosition(Vector3 WorldPosition);
    public sealed record OnUpgrade;
    public sealed record OnUpgradeEnter;
    public sealed record OnUpgradeApplyClick;
    public sealed record OnEarlyUpgradeApplyClick;
    public sealed record OnProgress;
    public sealed record OnTimerInit(Timer Timer, float Duration);
    public sealed record OnTimerRestoredInit(Timer Timer, float Duration, float LeftDuration);
    public sealed record OnTimerUpgrade(TimeSpan Time);
    public sealed record OnSkipActivate;
    public sealed record OnSkipDeactivate;
    public sealed record OnTimerSkip;
    public sealed record OnProgressRestore;
    public sealed record OnBlendProgress;
    public sealed record OnBlendComplete;
    public sealed record OnClaim;
    public sealed record OnClaimEnter;
    public sealed record OnClaimRestore;
    public sealed record OnClaimUpgrade;
    public sealed record OnResultShow;
    public sealed record OnResultComplete;
    public sealed record OnComplete;
    public sealed record OnDowngrade;
}
