/*
 * Extends the pickup model with the bundle's content and an event for its change.
 */
namespace Game.Entity;

public sealed class ResourcePickUpModel : BasePickUpModel
{
    public event Action? OnResourceChange;

    /// <summary>What is in the bundle.</summary>
    [Authored]
    public ResourceCapacity Resource { get; set; }

    /// <summary>
    /// Setting Resource raises nothing by itself, so call this afterwards.
    /// </summary>
    public void CallOnResourceChange() => OnResourceChange?.Invoke();
}
