namespace Game.Entity;

/// <summary>The station is blocked and shows nothing.</summary>
public sealed class NoneCraftState(StateSwitcherCraftView stateSwitcher) : BaseCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Model.CallHideRequestsEvent();
    }

    protected override void OnUnblock() => SetState(CraftType.Await);
}
