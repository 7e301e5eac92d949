/*
 * Lets an enemy that is after the vehicle break off for a character: LogicUpdate scans, and a
 * catch comes back as OnCharacterCatched.
 */
namespace Game.Entity;

/// <summary>Is after the vehicle, but rather chases a character who comes near.</summary>
public abstract class BaseTargetEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnCharacterCatched += OnCharacterCatched;
    }

    /// <summary>
    /// This scan looks for characters even while the model has a target, which here may be the
    /// vehicle.
    /// </summary>
    public override void LogicUpdate() => model.CallCharacterWaveOverlapEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnCharacterCatched -= OnCharacterCatched;
    }

    protected virtual void OnCharacterCatched(IDamagableCharacter character)
    {
        // Pairs with RemoveHauntingEnemies in CharacterFollowEnemyState. If no enemy answers the
        // request, the chase starts without being registered.
        if (model.CallEnemyRequestEvent() is { } self)
            character.AddHauntingEnemies(self);

        switcher.SetState(EnemyState.CharacterFollow);
    }
}
