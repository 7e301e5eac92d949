namespace Game.Entity;

/// <summary>The side to which a blow pushes an enemy, as it sees it itself.</summary>
public enum PushDirection { Forward, Backward, Right, Left }

public partial class BaseEnemyModel
{
    public event Action? OnWaveAttackSpawn;
    public event Action? OnWaveAwaitSpawn;
    public event Action? OnZoneIdle;
    public event Action? OnZoneAppear;

    /// <summary>A place, and the direction to look in.</summary>
    public event Action<Vector3, Vector3>? OnSetAt;

    /// <summary>The enemy begins to crawl out of the ground.</summary>
    public event Action? OnAppear;

    /// <summary>The enemy has come out of the ground.</summary>
    public event Action? OnAppeared;

    /// <summary>Request: move to the layer on which nothing can hit it.</summary>
    public event Action? OnDefaultLayerSet;
    public event Action? OnEnemyLayerSet;

    /// <summary>The look for all its lives.</summary>
    public event Action<BakingPreset>? OnBakingPresetSet;

    /// <summary>The figure as seen from nearby, and from far away.</summary>
    public event Action<ModelRenderer, ModelRenderer>? OnLODInit;

    public event Action<PushDirection>? OnPush;
    public event Action<Vector3>? OnPushVector;
    public event Action<Vector3>? OnSinglePushVector;

    /// <summary>The enemy's pace is multiplied by a number until <see cref="OnSlowDownStop"/>.</summary>
    public event Action<float>? OnSlowDownStart;
    public event Action? OnSlowDownStop;
    public event Action<EffectFX>? OnStartEffectFX;
    public event Action<EffectFX>? OnStopEffectFX;

    public event Action? OnSetAsTarget;
    public event Action? OnNoticed;
    public event Action? OnLostAsTarget;

    public bool IsSlowDown { get; private set; }

    /// <summary>Where a guard belongs.</summary>
    public Vector3 ZonePoint { get; private set; }

    public void CallWaveAttackSpawnEvent() => OnWaveAttackSpawn?.Invoke();

    public void CallWaveAwaitSpawnEvent() => OnWaveAwaitSpawn?.Invoke();

    public void CallZoneIdleEvent(Vector3 point)
    {
        ZonePoint = point;
        OnZoneIdle?.Invoke();
    }

    public void CallZoneAppearEvent(Vector3 point)
    {
        ZonePoint = point;
        OnZoneAppear?.Invoke();
    }

    public void CallSetAtEvent(Vector3 position, Vector3 direction) => OnSetAt?.Invoke(position, direction);

    public void CallAppearEvent() => OnAppear?.Invoke();

    public void CallAppearedEvent() => OnAppeared?.Invoke();

    public void CallDefaultLayerSetEvent() => OnDefaultLayerSet?.Invoke();

    public void CallEnemyLayerSetEvent() => OnEnemyLayerSet?.Invoke();

    public void CallBakingPresetSetEvent(BakingPreset preset) => OnBakingPresetSet?.Invoke(preset);

    public void CallLODInitEvent(ModelRenderer near, ModelRenderer far) => OnLODInit?.Invoke(near, far);

    public void CallPushEvent(PushDirection direction) => OnPush?.Invoke(direction);

    public void CallPushVectorEvent(Vector3 push) => OnPushVector?.Invoke(push);

    public void CallSinglePushVectorEvent(Vector3 push) => OnSinglePushVector?.Invoke(push);

    public void CallSlowDownStartEvent(float speedCoef)
    {
        IsSlowDown = true;
        OnSlowDownStart?.Invoke(speedCoef);
    }

    public void CallSlowDownStopEvent()
    {
        OnSlowDownStop?.Invoke();
        IsSlowDown = false;
    }

    public void CallStartEffectFXEvent(EffectFX effect) => OnStartEffectFX?.Invoke(effect);

    public void CallStopEffectFXEvent(EffectFX effect) => OnStopEffectFX?.Invoke(effect);

    public void CallSetAsTargetEvent() => OnSetAsTarget?.Invoke();

    public void CallNoticedEvent() => OnNoticed?.Invoke();

    public void CallLostAsTargetEvent() => OnLostAsTarget?.Invoke();
}
