/*
 * Turns resource and gem events into flights of pooled icons. Each handler takes an icon, sets
 * what it carries and where it starts, begins the flight and subscribes to its OnComplete, which
 * returns the icon to the pool and plays a sound. The pool may have no icon to give: handlers
 * whose amount counts on landing then book it directly, while those that only show something stop.
 * The listeners are built once in OnCreate, but are added and removed as the component is switched
 * on and off.
 */
using Game.Events;

namespace Game.UI;

/// <summary>
/// Lets icons fly over the screen: what the player gathers to its counter, and what he pays to where it is needed.
/// Gathered units and payments for buildings count when their icon lands.
/// </summary>
public sealed class ResourceVisualizerManager : Component
{
    [Authored] private readonly Canvas _inGameCanvas = null!;

    // Their places have to be meant in the same space as those of the icons: put them right below the canvas.
    [Authored] private readonly UiRect _resourceMotionTarget = null!;
    [Authored] private readonly UiRect _resourceOutMotionTarget = null!;

    [Authored] private readonly UiRect _shopGemsTarget = null!;
    [Authored] private readonly UiRect _gameGemsTarget = null!;
    [Authored] private readonly ResourceVisualizerPoolData _poolData = null!;
    [Authored, FillsItself] private readonly PoolParent _poolParent = null!;

    private SoundHandler _soundHandler = null!;
    private InjectFabricaMethod _fabricaMethod = null!;
    private ResourceVisualizerPoolObject _pool = null!;
    private Listeners _requests = null!;

    private static ResourcesConfig Settings => GameConfig.Instance.UI.Resources;

    [Inject]
    public void Construct(SoundHandler soundHandler, InjectFabricaMethod fabricaMethod) =>
        (_soundHandler, _fabricaMethod) = (soundHandler, fabricaMethod);

    protected override void OnCreate()
    {
        _pool = new ResourceVisualizerPoolObject(_poolData, _poolParent, _fabricaMethod);

        _requests = new Listeners()
            .On<ResourceEvents.OnResourceUIVisualize>(e => ResourceVisualize(e.Data, e.Position))
            .On<ResourceEvents.OnResourceRoundGet>(e => RoundResourceGet(e.Position, e.Count, e.Resource))
            .On<ResourceEvents.OnResourceRequest>(e => PayRequest(e.Resource, e.Model, e.Target, e.Progress))
            .On<ResourceEvents.OnResourceGroupPay>(e => GroupPayRequest(e.Target, e.Count, e.Resource))
            .On<ResourceEvents.OnResourceRoundPay>(e => PayUIRequest(e.Position, e.Count, e.Resource))
            .On<ResourceEvents.OnGemsRoundGet>(e => GemsVisualize(e.StartPosition, e.IsShop, e.Count));
    }

    protected override void OnEnable() => _requests.Add();

    protected override void OnDisable() => _requests.Remove();

    private void ResourceVisualize(ResourceData data, Vector3 position)
    {
        if (TakeIcon(data) is not { } icon)
        {
            // No icon means no landing that could credit this unit, so it is added at once.
            ResourcesSaveHandler.AddResource(data, 1);
            return;
        }

        // MoveTo gets only a target, so the icon has to stand at its starting place before the
        // flight begins.
        icon.SetPosition(position, _inGameCanvas);
        icon.Flick();
        icon.MoveTo(_resourceMotionTarget.LocalPosition);
        icon.OnComplete += OnComplete;
    }

    private void RoundResourceGet(Vector3 position, int count, ResourceData data)
    {
        var icons = Math.Min(Settings.MaxRoundSpawnCount, count);

        for (var i = 0; i < icons; i++)
        {
            // All icons but the last carry one unit, and the last takes the rest, so the sum is
            // always count. With 25 units and 10 icons, nine carry 1 and the last 25 - 10 + 1 =
            // 16; with 4 units and 4 icons, the last carries 1 as well.
            var carried = i < icons - 1 ? 1 : count - icons + 1;

            if (TakeIcon(data, carried) is not { } icon)
            {
                // Books just this icon's share and goes on, because the remaining shares still
                // have to be credited.
                ResourcesSaveHandler.AddResource(data, carried);
                continue;
            }

            icon.SetPosition(position, _inGameCanvas);
            icon.ConvertedMoveTo(_resourceMotionTarget.LocalPosition);
            icon.OnComplete += OnComplete;
        }
    }

    private void PayRequest(ResourceData data, UpgradePointModel model, Transform target, int progress)
    {
        if (TakeIcon(data, progress) is not { } icon)
        {
            // The building is owed this progress whether or not an icon flies, so without one it
            // is added directly.
            model.AddProgress(data, progress);
            return;
        }

        icon.SetCanvasPosition(_resourceOutMotionTarget.LocalPosition);
        icon.MoveToWolrdTarget(target, _inGameCanvas, model, progress);
        icon.OnComplete += OnComplete;
    }

    private void GroupPayRequest(Transform target, int count, ResourceData data)
    {
        // The point is worked out once for the whole group, so the icons don't follow a target
        // that moves later. If the target is gone already, they fly to the middle of the canvas.
        var point = target.IsAlive() ? Converter.ConvertWorldPositionToCanvas(target.Position, _inGameCanvas.Rect) : Vector3.Zero;
        Pay(data, count, (icon, delay) => icon.RadiusMoveToWorld(_resourceOutMotionTarget.LocalPosition, point, delay));
    }

    private void PayUIRequest(Vector3 position, int count, ResourceData data) =>
        Pay(data, count, (icon, delay) => icon.MoveToRadius(_resourceOutMotionTarget.LocalPosition, position, delay));

    private void Pay(ResourceData data, int count, Action<ResourceVisualizerController, float> fly)
    {
        for (var i = 0; i < Math.Min(Settings.MaxRoundSpawnCount, count); i++)
        {
            // These only show what is paid already.
            if (TakeIcon(data) is not { } icon)
                return;

            // Each icon waits one RoundSpawnDelay longer than the one before: with 0.1 s the
            // delays are 0, 0.1 and 0.2 s, which makes the icons leave in a row.
            fly(icon, i * Settings.RoundSpawnDelay);
            icon.OnComplete += OnComplete;
        }
    }

    private void GemsVisualize(Vector3 startPos, bool isShop, int count)
    {
        // Unlike the other groups, this one is not capped by MaxRoundSpawnCount: it ends at count
        // or when the pool gives no icon.
        for (var i = 0; i < count; i++)
        {
            if (TakeIcon() is not { } icon)
                return;

            icon.SetIcon(Settings.GemIcon);
            // Both ends are screen positions here, hence Position and not the LocalPosition that
            // the resource flights use.
            icon.GemToRadius(startPos, (isShop ? _shopGemsTarget : _gameGemsTarget).Position, i * Settings.RoundSpawnDelay);
            icon.OnComplete += OnGemComplete;
        }
    }

    /// <summary>
    /// Loads a pooled icon with the amount it stands for. A missing icon passes through as null,
    /// and the caller decides what happens to the amount.
    /// </summary>
    private ResourceVisualizerController? TakeIcon(ResourceData data, int amount = 1)
    {
        var icon = TakeIcon();
        icon?.InitResourceData(new ResourceCapacity(data, amount, isPerkAffect: false));
        icon?.SetIcon(data.Icon);
        return icon;
    }

    private ResourceVisualizerController? TakeIcon()
    {
        var icon = _pool.GetPooledObject();
        icon?.Activate();
        // The reset comes before the callers set sprite, resource and place; later it could wipe
        // what they have set.
        icon?.ToDefault();
        return icon;
    }

    private void OnComplete(ResourceVisualizerController icon)
    {
        // Icons are reused, so the handler has to come off before the icon goes back. If it
        // stayed, the second landing would run it twice and return the same icon twice.
        icon.OnComplete -= OnComplete;
        _pool.SetPooledObject(icon);
        _soundHandler.PlayResource(icon.Resource.Data.InteractSound);
    }

    /// <summary>
    /// Gems are taken without setting a Resource, so this handler must not read one for its sound
    /// as OnComplete does.
    /// </summary>
    private void OnGemComplete(ResourceVisualizerController icon)
    {
        icon.OnComplete -= OnGemComplete;
        _pool.SetPooledObject(icon);
        _soundHandler.GemSound();
    }
}
