namespace Game.Entity;

public sealed class ColtTurretModel : TurretModel<ColtTurretData>
{
    /// <summary>A salvo begins.</summary>
    public event Action? OnAttackAnimationPlay;

    /// <summary>The magazine has been empty for a moment: time to reload.</summary>
    public event Action? OnDelayedAttackOver;

    public ColtTurretData ColtData => Data;

    public void CallAttackAnimationPlayEvent() => OnAttackAnimationPlay?.Invoke();

    public void CallDelayedAttackOverEvent() => OnDelayedAttackOver?.Invoke();
}
