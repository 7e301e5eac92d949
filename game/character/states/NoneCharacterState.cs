namespace Game.Entity;

/// <summary>Waits for whoever directs him; the stick counts for nothing.</summary>
public sealed class NoneCharacterState(CharacterModel model, StateSwitcherCharacterView switcher, CoroutineHandler coroutineHandler)
    : BaseNeutralCharacterState(model, switcher, coroutineHandler);
