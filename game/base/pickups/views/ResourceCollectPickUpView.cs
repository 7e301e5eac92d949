using Game.Events;

namespace Game.Entity;

/// <summary>Sends an icon to the counter for each unit; the wallet grows as they arrive.</summary>
public sealed class ResourceCollectPickUpView : ResourcePickUpView
{
    [Authored] private readonly Transform _sourcePoint = null!;

    public override void OnSubscribeEvents() => Model.OnPickedUp += OnPickedUp;

    public override void OnUnsubscribeEvents() => Model.OnPickedUp -= OnPickedUp;

    private void OnPickedUp()
    {
        for (var i = 0; i < Model.Resource.Capacity; i++)
            EventHolder<ResourceEvents.OnResourceUIVisualize>.CallEvent(new(Model.Resource.Data, _sourcePoint.Position));
    }
}
