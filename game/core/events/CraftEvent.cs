/*
 * Adds crafting messages to those of StationEvents; as an abstract class it only gives them a
 * scope.
 */
namespace Game.Events;

public abstract class CraftEvent : StationEvents<CraftData>
{
    public sealed record OnResourcesSwap;
    public sealed record OnSwapInit(CraftData Craft);
    public sealed record OnResourcesSwapApply(int ResourceSwap);
    public sealed record OnResourceInit(Sprite ResourceIcon);
    public sealed record OnTimeSkipRequest(Action<int>? OnRequest);
    public sealed record OnClaimClick;
}
