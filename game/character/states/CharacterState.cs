/*
 * Names the character's states and pairs a state object with its name, by which
 * StateSwitcherCharacterView.SetState finds it.
 */
namespace Game.Entity;

public enum CharacterState { None, Motion, AttackEnter, Attack, AttackExit, ProceedTo, Loot, FailedLoot, Dead }

public sealed class CharacterStateBundle(BaseCharacterState state, CharacterState type)
    : StatesBundle<BaseCharacterState, CharacterState>(state, type);
