using Game.Events;

namespace Game.Entity;

/// <summary>A run that was saved as finished waits for the character.</summary>
public sealed class RestoredClaimCraftState(StateSwitcherCraftView stateSwitcher) : BaseCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Model.CallShowUIEvent();
        Raise<CraftEvent.OnClaimRestore>();
        ShowResultIcon();

        // The character may stand in the zone already.
        OnTriggerEnter();
    }

    protected override void OnTriggerEnter()
    {
        if (Model.IsAttended)
            SetState(CraftType.BlendProgress);
    }
}
