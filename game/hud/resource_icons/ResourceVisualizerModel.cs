/*
 * Passes commands from an icon's controller to its views. Each Call method raises its event at
 * once, and whichever views are subscribed act on it; with no subscriber the command is lost,
 * since places, targets and delays are not stored. Only Resource stays as state. OnMotionComplete
 * goes the other way: the controller listens to it and reports the landing to the manager.
 */
namespace Game.UI;

public sealed class ResourceVisualizerModel : BaseModel
{
    public event Action? OnFlick;
    public event Action<Sprite>? OnIconSet;
    public event Action? ToDefault;
    public event Action<Vector3, Canvas>? OnPositionSet;
    public event Action<Vector3>? OnCanvasPositionSet;
    public event Action<Vector3>? OnMoveTo;
    public event Action<Vector3>? OnConvertedMoveTo;
    /// <summary>
    /// The three flights with a delay share one signature but not one space: this one goes from a
    /// canvas place to a screen place, OnGemsTo between two screen places, and OnRadiusWorldMoveTo
    /// between two canvas places.
    /// </summary>
    public event Action<Vector3, Vector3, float>? OnRadiusMoveTo;
    public event Action<Vector3, Vector3, float>? OnGemsTo;
    public event Action<Vector3, Vector3, float>? OnRadiusWorldMoveTo;
    public event Action<Transform, Canvas, UpgradePointModel, int>? OnMoveToWolrdTarget;
    public event Action? OnMotionComplete;
    /// <summary>
    /// Asks for an end of the motion, when the player leaves the game, whereas OnMotionComplete
    /// reports one.
    /// </summary>
    public event Action? OnImmediatelyComplete;

    /// <summary>What the icon carries.</summary>
    public ResourceCapacity Resource { get; set; }

    public void InitResouceData(ResourceCapacity resource) => Resource = resource;

    public void CallFlickEvent() => OnFlick?.Invoke();
    public void CallIconSetEvent(Sprite icon) => OnIconSet?.Invoke(icon);
    public void CallToDefaultEvent() => ToDefault?.Invoke();
    public void CallPositionSetEvent(Vector3 worldPosition, Canvas canvas) => OnPositionSet?.Invoke(worldPosition, canvas);
    public void CallCanvasPositionSetEvent(Vector3 position) => OnCanvasPositionSet?.Invoke(position);
    public void CallMoveToEvent(Vector3 target) => OnMoveTo?.Invoke(target);
    public void CallConvertedMoveToEvent(Vector3 target) => OnConvertedMoveTo?.Invoke(target);
    public void CallRadiusMoveToEvent(Vector3 start, Vector3 target, float delay) => OnRadiusMoveTo?.Invoke(start, target, delay);
    public void CallGemsToEvent(Vector3 start, Vector3 target, float delay) => OnGemsTo?.Invoke(start, target, delay);
    public void CallRadiusWorldMoveToEvent(Vector3 start, Vector3 target, float delay) => OnRadiusWorldMoveTo?.Invoke(start, target, delay);
    public void CallMotionCompleteEvent() => OnMotionComplete?.Invoke();
    public void CallImmediatelyCompleteEvent() => OnImmediatelyComplete?.Invoke();
    public void CallMoveToWolrdTargetEvent(Transform target, Canvas canvas, UpgradePointModel site, int progress) =>
        OnMoveToWolrdTarget?.Invoke(target, canvas, site, progress);
}
