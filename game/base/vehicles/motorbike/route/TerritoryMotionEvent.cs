/*
 * Waits for the territory's capture, or reports at once if the saved index is already past it:
 * with TerritoryIndex 3, indices 0 to 2 count as freed.
 */
namespace Game.Entity;

/// <summary>Is met when a territory has been freed.</summary>
public sealed class TerritoryMotionEvent : BaseMotionEvent
{
    [Authored] private readonly TerritoryContainer _container = null!;
    [Authored] private readonly Territory _territory = null!;

    public override void Start()
    {
        // Must come before the check: reporting can lead straight to Complete, and a handler added
        // after that would stay attached.
        _territory.OnCaptured += CallCompleteEvent;

        if (_container.TryGetIndexBy(_territory, out var index) && index < TerritorySaveHandler.TerritoryIndex)
            CallCompleteEvent();
    }

    public override void Complete() => _territory.OnCaptured -= CallCompleteEvent;
}
