namespace Game.Entity;

/// <summary>Changes the motorbike's layer while it rides, so that enemies and people keep away from it.</summary>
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

    private void OnMotionStart() => Object.Layer = World.Layers["AIObstacle"];

    private void OnMotionStop() => Object.Layer = World.Layers["Moto"];
}
