namespace Game.Entity;

/// <summary>
/// Base of the states of guards, which live outside of waves: they chase a character that comes near or shoots at them, and then
/// return to their place. Guards do not count as hunters, so all of them may attack at once.
/// </summary>
public abstract class BaseZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    /// <summary>Metres within which a guard who was hit looks for the shooter. No gun reaches farther.</summary>
    private const float AlarmedSight = 13;

    public override void Enter()
    {
        base.Enter();
        model.OnCharacterCatched += OnCharacterCatched;
        model.OnDamaged += OnDamaged;
    }

    public override void LogicUpdate() => model.CallCharacterOverlapEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnCharacterCatched -= OnCharacterCatched;
        model.OnDamaged -= OnDamaged;
    }

    private void OnDamaged() => model.OverlapRadius = AlarmedSight;

    private void OnCharacterCatched(IDamagableCharacter character) => switcher.SetState(EnemyState.CharacterFollowZone);
}
