namespace Game.Entity;

/// <summary>A bundle is a target until it has been taken.</summary>
public sealed class ResourcePickUpTaskObserver : BaseTaskObserver
{
    [Authored, FillsItself] private readonly ResourcePickUpController _pickUp = null!;

    public override Transform? Target => _pickUp.IsPickedUp ? null : Transform;
}
