/*
 * Swaps the object's layer with the model's motion: AIObstacle from the start of a ride, Moto from
 * its stop.
 */
namespace Game.Entity;

/// <summary>Enemies and everybody else keep away from it while it rides.</summary>
public sealed class LayerMotorbikeView : MotorbikeView
{
    public override void OnSubscribeEvents()
    {
        Model.OnMotionStart += OnMotionStart;
        Model.OnMotionStop += OnMotionStop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMotionStart -= OnMotionStart;
        Model.OnMotionStop -= OnMotionStop;
    }

    /// <summary>
    /// Until the first ride starts, the object keeps its authored layer.
    /// </summary>
    private void OnMotionStart() => Object.Layer = World.Layers["AIObstacle"];

    private void OnMotionStop() => Object.Layer = World.Layers["Moto"];
}
