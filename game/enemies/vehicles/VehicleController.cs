/*
 * Gives enemies, routes and waves one way to deal with a vehicle, whatever its kind. Most calls
 * are handed to the model, whose events the views act on, while position and transform come
 * straight from the object. While enabled, it also listens for its own destruction and for a
 * restart of the level.
 */
using Game.Entity.Motorbike;
using Game.Events;

namespace Game.Entity;

/// <summary>Base of the vehicles that enemies attack. When one is destroyed, the wave is lost.</summary>
public abstract class VehicleController<T, K> : BaseController<T, K>, IMainEnemyTarget, IPathTarget
    where T : VehicleModel, new()
    where K : Initiable<T>
{
    [Inject] private readonly SoundHandler _soundHandler = null!;

    /// <summary>Ends the ride: its route calls this before each stop.</summary>
    public void StopMotion() => model.CallMotionStopEvent();

    /// <summary>
    /// The damage counts the same whatever isCharacter says.
    /// </summary>
    public void ApplyDamage(int damage, bool isCharacter) => model.CallReceiveDamageEvent(damage);

    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;

    /// <summary>
    /// May be null: the search behind it, FindNearestFree in VehicleParts, finds nothing when all
    /// places are busy.
    /// </summary>
    public AttackPlace? GetPlace(Vector3 position) => model.CallAttackPlaceRequestEvent(position);

    public bool IsFreePlaceExist() => model.IsFreeAttackPlaceExitEvent();

    public void ActivateHealth() => model.CallHealthActivateEvent();

    public void Highlight()
    {
        model.CallHighlightEvent();
        _soundHandler.PlayHighlight();
    }

    public void Explosion() => model.CallExplosionEvent();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnDestroyed += OnDestroyEvent;
        // Has to be paired with the removal in OnControllerDisable, or a disabled vehicle would
        // still be restored.
        EventHolder<LevelEvents.OnRestart>.AddListener(OnRestart);
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnDestroyed -= OnDestroyEvent;
        EventHolder<LevelEvents.OnRestart>.RemoveListener(OnRestart);
    }

    protected virtual void OnRestart(LevelEvents.OnRestart action) => model.Restore(action.IsReviev);

    /// <summary>
    /// Tells the rest of the game through the event holder, so this class needs no reference to the
    /// waves.
    /// </summary>
    private void OnDestroyEvent() => EventHolder<WaveEvents.OnMotoDestroyed>.CallEvent(new());
}
