/*
 * Fits the general chase and attack to guards: the two states lead to each other, and Return goes
 * to MotionToZone instead of PathFollow.
 */
namespace Game.Entity;

public sealed class CharacterFollowZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : CharacterFollowEnemyState(model, switcher, coroutineHandler)
{
    protected override EnemyState Attack => EnemyState.CharacterAttackZone;

    protected override EnemyState Return => EnemyState.MotionToZone;
}

public sealed class CharacterAttackZoneEnemyState(BaseEnemyModel model, StateSwitcherEnemyView switcher, CoroutineHandler coroutineHandler)
    : CharacterAttackEnemyState(model, switcher, coroutineHandler)
{
    /// <summary>
    /// The inherited CharacterFollow would later send the guard to PathFollow.
    /// </summary>
    protected override EnemyState Follow => EnemyState.CharacterFollowZone;

    protected override EnemyState Return => EnemyState.MotionToZone;
}
