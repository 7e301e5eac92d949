using Game.Events;

namespace Game.Entity;

/// <summary>The run has finished with the character in the zone, and he may claim it.</summary>
public sealed class ClaimCraftState(StateSwitcherCraftView stateSwitcher) : BaseCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Raise<CraftEvent.OnClaim>();
    }

    protected override Listeners Hear(Listeners listeners) => listeners.On<CraftEvent.OnClaimClick>(_ => Claim());

    protected override void OnTriggerExit() => SetState(CraftType.BlendComplete);
}
