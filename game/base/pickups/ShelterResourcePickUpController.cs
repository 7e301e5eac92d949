namespace Game.Entity;

/// <summary>Holds whatever the shelter needs next; whoever starts a raid says what that is.</summary>
public sealed class ShelterResourcePickUpController : ResourcePickUpController
{
    public void Initialize(ResourceCapacity resource)
    {
        model.Resource = new ResourceCapacity(resource.Data, resource.Capacity, isPerkAffect: true);
        model.CallOnResourceChange();
    }
}
