namespace Game.Entity;

/// <summary>Shows its target when the bundle on its object is taken.</summary>
public sealed class PickedUpObserver : BaseObserver
{
    [Authored, FillsItself] private readonly ResourcePickUpController _resource = null!;

    protected override void OnEnable() => _resource.OnPickUp += Observe;

    protected override void OnDisable() => _resource.OnPickUp -= Observe;
}
