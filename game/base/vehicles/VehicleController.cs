using Game.Entity.Motorbike;
using Game.Events;

namespace Game.Entity;

/// <summary>Base of the vehicles that enemies attack. When one is destroyed, the wave is lost.</summary>
public abstract class VehicleController<T, K> : BaseController<T, K>, IMainEnemyTarget, IPathTarget
    where T : VehicleModel, new()
    where K : Initiable<T>
{
    /// <summary>The views that work on any vehicle.</summary>
    [Authored, FillsItself] private readonly List<GeneralVehicleView> _generalViews = [];

    [Inject] private readonly SoundHandler _soundHandler = null!;

    /// <summary>It has no health left, until it is restored.</summary>
    public bool IsDestroyed => model.IsDestroyed;

    /// <summary>Ends the ride: its route calls this before each stop.</summary>
    public void StopMotion() => model.CallMotionStopEvent();

    public void ApplyDamage(int damage, bool isCharacter) => model.CallReceiveDamageEvent(damage);

    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;

    public AttackPlace? GetPlace(Vector3 position) => model.CallAttackPlaceRequestEvent(position);

    public bool IsFreePlaceExist() => model.IsFreeAttackPlaceExitEvent();

    public void ActivateHealth() => model.CallHealthActivateEvent();

    public void Highlight()
    {
        model.CallHighlightEvent();
        _soundHandler.PlayHighlight();
    }

    public void Explosion() => model.CallExplosionEvent();

    protected override void OnInit() => _generalViews.ForEach(view => view.Init(model));

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _generalViews.ForEach(static view => view.OnSubscribeEvents());
        model.OnDestroyed += OnDestroyEvent;
        EventHolder<LevelEvents.OnRestart>.AddListener(OnRestart);
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        _generalViews.ForEach(static view => view.OnUnsubscribeEvents());
        model.OnDestroyed -= OnDestroyEvent;
        EventHolder<LevelEvents.OnRestart>.RemoveListener(OnRestart);
    }

    protected virtual void OnRestart(LevelEvents.OnRestart action) => model.Restore(action.IsReviev);

    private void OnDestroyEvent() => EventHolder<WaveEvents.OnMotoDestroyed>.CallEvent(new());
}

/// <summary>A view that works on any defended vehicle. It is subscribed while the vehicle is enabled.</summary>
public abstract class GeneralVehicleView : Initiable<VehicleModel>;
