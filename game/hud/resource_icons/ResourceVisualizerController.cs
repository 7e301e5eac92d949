using Game.Events;

namespace Game.UI;

/// <summary>One icon on its way. Places are counted from the middle of the canvas, unless a method says otherwise.</summary>
public sealed class ResourceVisualizerController : BaseController<ResourceVisualizerModel, ResourceVisualizerView>
{
    /// <summary>The icon has landed.</summary>
    public event Action<ResourceVisualizerController>? OnComplete;

    public ResourceCapacity Resource => model.Resource;

    public void InitResourceData(ResourceCapacity resource) => model.InitResouceData(resource);

    public void Flick() => model.CallFlickEvent();

    public void SetIcon(Sprite icon) => model.CallIconSetEvent(icon);

    public void ToDefault() => model.CallToDefaultEvent();

    /// <summary>Over a point of the world.</summary>
    public void SetPosition(Vector3 worldPosition, Canvas canvas) => model.CallPositionSetEvent(worldPosition, canvas);

    public void SetCanvasPosition(Vector3 position) => model.CallCanvasPositionSetEvent(position);

    public void MoveTo(Vector3 target) => model.CallMoveToEvent(target);

    public void ConvertedMoveTo(Vector3 target) => model.CallConvertedMoveToEvent(target);

    /// <param name="target">The position of an element, which is its place on the screen.</param>
    /// <param name="delay">Seconds between the burst and the flight; the same below.</param>
    public void MoveToRadius(Vector3 start, Vector3 target, float delay) => model.CallRadiusMoveToEvent(start, target, delay);

    /// <summary>From one element's position to another's, also in a paused game.</summary>
    public void GemToRadius(Vector3 start, Vector3 target, float delay) => model.CallGemsToEvent(start, target, delay);

    /// <summary>To something in the world, whose place on the canvas the caller has worked out.</summary>
    public void RadiusMoveToWorld(Vector3 start, Vector3 target, float delay) => model.CallRadiusWorldMoveToEvent(start, target, delay);

    /// <summary>Follows something in the world, and pays for it on arrival.</summary>
    public void MoveToWolrdTarget(Transform target, Canvas canvas, UpgradePointModel site, int progress) =>
        model.CallMoveToWolrdTargetEvent(target, canvas, site, progress);

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnMotionComplete += OnMotionComplete;
        EventHolder<UIEvents.OnInGameExit>.AddListener(OnInGameExit);
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnMotionComplete -= OnMotionComplete;
        EventHolder<UIEvents.OnInGameExit>.RemoveListener(OnInGameExit);
    }

    private void OnMotionComplete() => OnComplete?.Invoke(this);

    private void OnInGameExit(UIEvents.OnInGameExit e) => model.CallImmediatelyCompleteEvent();
}

public abstract class ResourceVisualizerView : Initiable<ResourceVisualizerModel>;
