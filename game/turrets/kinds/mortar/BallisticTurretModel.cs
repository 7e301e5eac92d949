namespace Game.Entity;

public sealed class BallisticTurretModel : TurretModel<BallisticTurretData>
{
    /// <summary>The shell has been on its way for a moment: time to reload.</summary>
    public event Action? OnDelayedAttackOver;

    public BallisticTurretData BallisticData => Data;

    public void CallDelayedAttackOverEvent() => OnDelayedAttackOver?.Invoke();
}
