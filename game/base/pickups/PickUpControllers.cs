namespace Game.Entity;

/// <summary>A bundle of a resource.</summary>
public class ResourcePickUpController : BasePickUpController<ResourcePickUpModel, ResourcePickUpView>
{
    [Inject] private readonly ResourcesHandler _lootablesHandler = null!;

    public ResourceData GetResource => model.Resource.Data;

    protected override void OnControllerStart()
    {
        base.OnControllerStart();
        _lootablesHandler.Add(this);
    }
}

/// <summary>Holds whatever the shelter needs next; whoever starts a raid says what that is.</summary>
public sealed class ShelterResourcePickUpController : ResourcePickUpController
{
    public void Initialize(ResourceCapacity resource)
    {
        model.Resource = new ResourceCapacity(resource.Data, resource.Capacity, isPerkAffect: true);
        model.CallOnResourceChange();
    }
}

public sealed class PistolPickUpController : BasePickUpController<PistolPickUpModel, PistolPickUpView>;

public sealed class ToolPickUpController : BasePickUpController<ToollPickUpModel, ToolPickUpView>;
