/*
 * Pairs a raid state with the RaidType that selects it.
 */
namespace Game.Core;

public sealed class RaidStateBundles(BaseRaidState state, RaidType type) : StatesBundle<BaseRaidState, RaidType>(state, type);
