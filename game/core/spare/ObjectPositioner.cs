/*
 * Moves a chosen object to a chosen point each time a collider with a CharacterController enters
 * its trigger.
 */
namespace Game.Entity;

/// <summary>Puts an object into its place when the player walks in.</summary>
public sealed class ObjectPositioner : Component, IHasDefaults
{
    [Authored] private readonly Transform _point = null!;
    [Authored] private readonly Transform _objectToMove = null!;

    public void SetDefaults()
    {
        Get<Collider>()?.IsTrigger = true;
        Object.Layer = World.Layers[Layers.Unseen];
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Get<CharacterController>() is null)
            return;

        _objectToMove.SetPose(_point.Position, _point.Rotation);
        // The pose covers only position and rotation; the scale becomes 1 whatever the point's own
        // scale is.
        _objectToMove.LocalScale = Vector3.One;
    }
}
