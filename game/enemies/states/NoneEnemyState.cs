namespace Game.Entity;

/// <summary>Rests in its pool.</summary>
public sealed class NoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler);
