/*
 * Pairs a level state with the LevelType by which SetState asks for it.
 */
namespace Game.Core;

public sealed class LevelStateBundles(BaseLevelState state, LevelType type) : StatesBundle<BaseLevelState, LevelType>(state, type);
