namespace Game.Entity;

/// <summary>Holds the resource that the shelter needs next, which is set when the raid starts.</summary>
public sealed class ShelterResourcePickUpController : ResourcePickUpController
{
    public void Initialize(ResourceCapacity resource)
    {
        model.Resource = new ResourceCapacity(resource.Data, resource.Capacity, isPerkAffect: true);
        model.CallOnResourceChange();
    }
}
