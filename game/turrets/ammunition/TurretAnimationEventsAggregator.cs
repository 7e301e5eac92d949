namespace Game.Entity;

/// <summary>Passes the marks of a reload animation on to sound views. It belongs beside the animator.</summary>
public sealed class TurretAnimationEventsAggregator : Component
{
    public event Action? OnReloadStep;

    public void CallReloadStepEvent() => OnReloadStep?.Invoke();
}
