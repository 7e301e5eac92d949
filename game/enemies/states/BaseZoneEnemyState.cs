/*
 * Asks the model in each frame to look for characters, and moves on to CharacterFollowZone when
 * OnCharacterCatched reports one.
 */
namespace Game.Entity;

/// <summary>Notices characters who come near.</summary>
public abstract class BaseZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnCharacterCatched += OnCharacterCatched;
    }

    public override void LogicUpdate() => model.CallCharacterOverlapEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnCharacterCatched -= OnCharacterCatched;
    }

    /// <summary>
    /// Only switches: unlike BaseTargetEnemyState, it doesn't add the enemy to the character's
    /// hunters.
    /// </summary>
    private void OnCharacterCatched(IDamagableCharacter character) => switcher.SetState(EnemyState.CharacterFollowZone);
}
