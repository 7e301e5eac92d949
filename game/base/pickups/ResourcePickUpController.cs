/*
 * Registers the bundle with the injected ResourcesHandler when it starts, and tells which resource
 * it holds.
 */
namespace Game.Entity;

/// <summary>A bundle of a resource.</summary>
public class ResourcePickUpController : BasePickUpController<ResourcePickUpModel, ResourcePickUpView>
{
    [Inject] private readonly ResourcesHandler _lootablesHandler = null!;

    public ResourceData GetResource => model.Resource.Data;

    protected override void OnControllerStart()
    {
        // Restore waits for the frame's end, so even a bundle collected earlier is still added
        // below.
        base.OnControllerStart();
        _lootablesHandler.Add(this);
    }
}
