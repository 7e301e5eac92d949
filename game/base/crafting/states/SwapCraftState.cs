/*
 * Shows the request on entry and waits for one of three ways out: an applied count leads to
 * Progress, leaving the zone to Await, and a block to None.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Lets the character in the zone choose a count of crafts, and takes their input when he applies.</summary>
public sealed class SwapCraftState(StateSwitcherCraftView stateSwitcher) : BaseCraftState(stateSwitcher)
{
    public override void Enter()
    {
        base.Enter();
        Model.CallShowRequestsEvent();
    }

    protected override Listeners Hear(Listeners listeners) => listeners.On<CraftEvent.OnResourcesSwapApply>(e => Pay(e.ResourceSwap));

    protected override void OnTriggerExit() => SetState(CraftType.Await);

    protected override void OnBlock() => SetState(CraftType.None);

    private void Pay(int count)
    {
        var input = Model.CraftData.CraftSwapRequest.ResourceIn;
        // Capacity is the input for one craft: at a capacity of 3, a count of 4 takes 12.
        ResourcesSaveHandler.RemoveResource(input.Data, input.Capacity * count);
        // Has to come before the switch, because ProgressCraftState reads this count on entry to
        // set its countdown.
        Model.SetResourceToSwap(count);
        SetState(CraftType.Progress);
        // The cast drops any fraction of a second. The Upgrade phase makes a later load resume the
        // run.
        CraftSaveHandler.Add(new CraftSaveUnit(Model.CraftData.ID, CraftProgressType.Upgrade, (int)DurationOf(count).TotalSeconds, count));
    }
}
