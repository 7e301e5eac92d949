namespace Game.Entity;

/// <summary>
/// Base of the states of guards, which live outside of waves: they chase a character that comes near and then return to their
/// place. Guards do not count as hunters, so all of them may attack at once.
/// </summary>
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

    private void OnCharacterCatched(IDamagableCharacter character) => switcher.SetState(EnemyState.CharacterFollowZone);
}
