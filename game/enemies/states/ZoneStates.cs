/*
 * Takes an enemy that guards a spot through its states: it appears, walks to model.ZonePoint,
 * idles there, and breaks off to follow and attack a character. The states share the model and the
 * switcher; they ask for work through the model's Call methods and hear the answers through
 * events, subscribed in Enter and dropped in Exit. While walking or idling, LogicUpdate scans for
 * characters, and a catch leads to CharacterFollowZone. Following and attacking reuse the general
 * chase and change where it leads, so a guard ends up at MotionToZone again and not on a wave's
 * path.
 */
namespace Game.Entity;

// Guards live outside of waves. Whoever comes near is chased, and then they go back to their place. They don't count as
// hunters, so all of them may come at once.

public sealed class AppearZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        // Subscribed before CallAppearEvent, so that an answer raised within that call is not
        // missed.
        model.OnAppeared += OnAppeared;
        model.CallAppearEvent();
        model.CallDefaultLayerSetEvent();
    }

    public override void Exit()
    {
        base.Exit();
        model.OnAppeared -= OnAppeared;
    }

    private void OnAppeared()
    {
        // The default layer set in Enter lasts until the enemy has appeared; from here on it is on
        // the enemy layer.
        model.CallEnemyLayerSetEvent();
        switcher.SetState(EnemyState.MotionToZone);
    }
}

/// <summary>Notices characters who come near.</summary>
public abstract class BaseZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.OnCharacterCatched += OnCharacterCatched;
    }

    /// <summary>
    /// A catch is answered through OnCharacterCatched, so the state may already have changed when
    /// this call returns.
    /// </summary>
    public override void LogicUpdate() => model.CallCharacterOverlapEvent();

    public override void Exit()
    {
        base.Exit();
        model.OnCharacterCatched -= OnCharacterCatched;
    }

    private void OnCharacterCatched(IDamagableCharacter character) => switcher.SetState(EnemyState.CharacterFollowZone);
}

public sealed class MotionToZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseZoneEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStartMotionEvent();
        model.CallMoveToEvent(model.ZonePoint);
    }

    public override void LateLogicUpdate()
    {
        if (model.IsAITargetReachedEvent())
            switcher.SetState(EnemyState.IdleZone);
    }
}

public sealed class IdleZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : BaseZoneEnemyState(model, switcher, coroutineHandler)
{
    public override void Enter()
    {
        base.Enter();
        model.CallStopMoveEvent();

        // It may have stood at the edge of a wave, safe from all shots, when it was last removed.
        model.CallEnemyLayerSetEvent();
    }
}

public sealed class CharacterFollowZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : CharacterFollowEnemyState(model, switcher, coroutineHandler)
{
    /// <summary>
    /// With the inherited CharacterAttack, a guard would leave the fight for PathFollow and need a
    /// path to walk.
    /// </summary>
    protected override EnemyState Attack => EnemyState.CharacterAttackZone;

    protected override EnemyState Return => EnemyState.MotionToZone;
}

public sealed class CharacterAttackZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : CharacterAttackEnemyState(model, switcher, coroutineHandler)
{
    protected override EnemyState Follow => EnemyState.CharacterFollowZone;

    protected override EnemyState Return => EnemyState.MotionToZone;
}
