namespace Game.Events;

public static class LootableEvents
{
    public sealed record OnFailedMessageSet(Transform AnchoredPoint, int Level);
    public sealed record OnHealthBarSet(Vector3 AnchorPoint, LootableHealthBar HealthBar);

    /// <summary>Asks to be shown where the missing resources can be found: the first of them that has a source.</summary>
    public sealed record OnLootableSearch(IReadOnlyList<ResourceData> Resources, bool IgnoreLevel)
    {
        public OnLootableSearch(ResourceData resource, bool IgnoreLevel) : this([resource], IgnoreLevel) { }

        public ResourceData Resource => Resources[0];
    }

    public sealed record OnSourceCheck(ResourceData Resource, Action<bool> OnChecked);
}
