namespace Game.Events;

public static class LootableEvents
{
    public sealed record OnFailedMessageSet(Transform AnchoredPoint, int Level);
    public sealed record OnHealthBarSet(Vector3 AnchorPoint, LootableHealthBar HealthBar);
    public sealed record OnLootableSearch(ResourceData Resource, bool IgnoreLevel);
    public sealed record OnSourceCheck(ResourceData Resource, Action<bool> OnChecked);
}
