using Game.Events;

namespace Game.Entity;

/// <summary>The character has come back to a finished run and may claim it.</summary>
public sealed class BlendProgressCraftState(StateSwitcherCraftView stateSwitcher) : BaseCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Raise<CraftEvent.OnBlendProgress>();
    }

    protected override Listeners Hear(Listeners listeners) => listeners.On<CraftEvent.OnClaimClick>(_ => Claim());

    protected override void OnTriggerExit() => SetState(CraftType.BlendComplete);
}
