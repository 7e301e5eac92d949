namespace Game.Entity;

/// <summary>The enemy is dead. It leaves this state only when it is taken from its pool again.</summary>
public sealed class DeathEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();

        if (model is { Target: IDamagableCharacter hunted } && model.CallEnemyRequestEvent() is { } self)
            hunted.RemoveHauntingEnemies(self);

        model.CleanAttackPlace();

        // A guard that is saved as dead never comes back, and what flies out of it must not get lost either.
        SaveHandlers.InOneWrite(() =>
        {
            model.CallDeadEvent();
            ResourcesSaveHandler.SaveChangedFlights();
        });
    }
}
