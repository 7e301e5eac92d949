namespace Game.Events;

/// <summary>What every station with a countdown and its panels tell each other. Each kind of station has payloads of its own.</summary>
public abstract class StationEvents<TKind>
{
    public sealed record OnActivation;
    public sealed record OnDeactivation;
    public sealed record OnTimerInit(Timer Timer, float Duration);
    public sealed record OnTimerRestoredInit(Timer Timer, float Duration, float LeftDuration);
    public sealed record OnSkipActivate;
    public sealed record OnSkipDeactivate;
    public sealed record OnTimerSkip;
    public sealed record OnProgressRestore;
    public sealed record OnBlendProgress;
    public sealed record OnBlendComplete;
    public sealed record OnClaim;
    public sealed record OnClaimRestore;

    /// <summary>Raised in every frame with the same payload object.</summary>
    public sealed record OnUpdatePosition(Vector3 WorldPosition)
    {
        public Vector3 WorldPosition { get; set; } = WorldPosition;
    }

    /// <inheritdoc cref="OnUpdatePosition"/>
    public sealed record OnTimerUpgrade(TimeSpan Time)
    {
        public TimeSpan Time { get; set; } = Time;
    }
}
