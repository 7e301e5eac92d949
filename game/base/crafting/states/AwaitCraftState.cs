namespace Game.Entity;

/// <summary>The station is idle, with the character outside its zone.</summary>
public sealed class AwaitCraftState(StateSwitcherCraftView stateSwitcher) : BaseCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Model.CallHideRequestsEvent();
    }

    protected override void OnTriggerEnter() => SetState(CraftType.Swap);

    protected override void OnBlock() => SetState(CraftType.None);
}
