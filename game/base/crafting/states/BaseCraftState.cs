using Game.Events;

namespace Game.Entity;

/// <summary>A state of a crafting station.</summary>
public abstract class BaseCraftState(StateSwitcherCraftView stateSwitcher) : StationState<CraftModel, CraftType>(stateSwitcher)
{
    /// <summary>How long so many crafts take, with the perks of this moment.</summary>
    protected TimeSpan DurationOf(int count) =>
        Perks.ModifyArmatureCraftingSpeedByPerks(Model.CraftData.Duration) * count;

    /// <summary>Tells the progress panel what is made.</summary>
    protected void ShowResultIcon() => EventHolder<CraftEvent.OnResourceInit>.CallEvent(new(Model.ResultResource.Icon));

    /// <summary>Hands the pieces over and offers the next run.</summary>
    protected void Claim()
    {
        Model.CollectCraftedResources(StationPosition);
        SetState(CraftType.Swap);
    }
}
