/*
 * Builds the states of a crafting station and hands each this switcher, through which they replace
 * one another. A run goes from Await through Swap to Progress, then to Claim or BlendComplete, and
 * a claim leads back to Swap. Restored runs join through the two Restored states.
 */
namespace Game.Entity;

/// <summary>The state machine of a crafting station.</summary>
public sealed class StateSwitcherCraftView() : StationStateSwitcher<CraftModel, CraftType>(CraftType.Await, CraftType.RestoredProgress, CraftType.RestoredClaim)
{
    /// <summary>
    /// Each CraftType that a state passes to SetState has its entry here; a new target needs one
    /// too.
    /// </summary>
    protected override Dictionary<CraftType, StationState<CraftModel, CraftType>> StatesInitializing() => new()
    {
        [CraftType.None] = new NoneCraftState(this),
        [CraftType.Await] = new AwaitCraftState(this),
        [CraftType.Swap] = new SwapCraftState(this),
        [CraftType.Progress] = new ProgressCraftState(this),
        [CraftType.BlendProgress] = new BlendProgressCraftState(this),
        [CraftType.BlendComplete] = new BlendCompleteCraftState(this),
        [CraftType.Claim] = new ClaimCraftState(this),
        [CraftType.RestoredProgress] = new RestoredProgressCraftState(this),
        [CraftType.RestoredClaim] = new RestoredClaimCraftState(this),
    };
}
