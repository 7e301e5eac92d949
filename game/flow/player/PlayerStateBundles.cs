/*
 * Pairs a player state with the PlayerType that selects it.
 */
namespace Game.Core;

public sealed class PlayerStateBundles(BasePlayerState state, PlayerType type) : StatesBundle<BasePlayerState, PlayerType>(state, type);
