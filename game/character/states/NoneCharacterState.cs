namespace Game.Entity;

/// <summary>He stands still and ignores the stick until another state is set from outside.</summary>
public sealed class NoneCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseNeutralCharacterState(model, switcher, coroutineHandler);
