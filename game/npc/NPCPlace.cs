namespace Game.NPCs;

/// <summary>Tells the navigation about the solid things around a person whenever they appear.</summary>
public sealed class NPCPlace : Component
{
    [Authored] private readonly List<Collider> _placeColliders = [];

    protected override void OnEnable()
    {
        foreach (var collider in _placeColliders)
            AIHandler.Rescan(collider.Bounds);
    }
}
