namespace Game.NPCs;

/// <summary>Passes on what the clips of a companion's animator call. Put it beside the animator.</summary>
public sealed class NPCAnimatorEventsHolder : Component
{
    /// <summary>The hand lets go of a grenade.</summary>
    public event Action? OnAttack;

    public event Action? OnStandUp;

    public event Action? OnReloadCompleted;

    public event Action? OnIdleExit;

    public void CallAnimationAttackEvent() => OnAttack?.Invoke();

    public void CallStandUpEvent() => OnStandUp?.Invoke();

    public void CallReloadCompletedEvent() => OnReloadCompleted?.Invoke();

    public void CallIdleExitEvent() => OnIdleExit?.Invoke();
}
