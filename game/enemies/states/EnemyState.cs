/*
 * Names the states that SetState accepts. Each needs its bundle in StateSwitcherEnemyView, or the
 * search for it throws.
 */
namespace Game.Entity;

public enum EnemyState
{
    None,
    Idle,
    CharacterFollow,
    CharacterAttack,
    Appear,
    TargetFollow,
    TargetAttack,
    Await,
    Death,
    GameOver,
    PathFollow,
    AppearZone,
    WaveAwait,
    MotionToFence,
    ClimbFence,
    MotionToZone,
    IdleZone,
    CharacterFollowZone,
    CharacterAttackZone,
}

/// <summary>
/// Ties a state object to the name by which the switcher finds it.
/// </summary>
public sealed class EnemyStateBundle(BaseEnemyState state, EnemyState type) : StatesBundle<BaseEnemyState, EnemyState>(state, type);
