namespace Game.Entity;

/// <summary>The events of a workshop, where the tool or the gun is raised by one level at a time.</summary>
public sealed class BaseWorkshopModel : StationModel
{
    public event Func<Vector3>? OnUIAnchorRequest;
    public event Action<Vector3>? OnUpdateAnchor;

    /// <summary>The price of an upgrade was paid.</summary>
    public event Action<List<ResourceCapacity>>? OnResourcesGroupFly;

    /// <summary>The point of the world at which the panels stand.</summary>
    public Vector3 CallUIAnchorRequestEvent() => OnUIAnchorRequest?.Invoke() ?? Vector3.Zero;

    public void CallUpdateAnchorEvent(Vector3 position) => OnUpdateAnchor?.Invoke(position);

    public void CallResourcesGroupFlyEvent(List<ResourceCapacity> resources) => OnResourcesGroupFly?.Invoke(resources);
}

public abstract class GeneralWorkshopView : Initiable<BaseWorkshopModel>;
