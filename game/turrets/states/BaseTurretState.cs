namespace Game.Entity;

/// <summary>A state of a turret. It speaks only to the model, and removes in <see cref="BaseState.Exit"/> every listener that it has added.</summary>
public abstract class BaseTurretState(BaseStateSwitchView switcher) : BaseState
{
    protected BaseStateSwitchView Switcher => switcher;
}
