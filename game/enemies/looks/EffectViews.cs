using Game.Events;

namespace Game.Entity;

/// <summary>Burns and freezes for all to see, and loses a little of its stuffing with every hit.</summary>
public sealed class VFXEnemyView : GeneralEnemyView
{
    private const int _bloodDropsCount = 3;

    [Authored] private readonly ParticleSystem _burningFX = null!;
    [Authored] private readonly ParticleSystem _freezingFX = null!;
    [Authored] private readonly ParticleSystem _bloodDrops = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnStartEffectFX += OnStartEffectFX;
        Model.OnStopEffectFX += OnStopEffectFX;
        Model.OnDamaged += OnDamaged;
    }

    private void OnStartEffectFX(EffectFX effect)
    {
        if (effect == EffectFX.Freeze)
            _freezingFX.Play();
        else if (effect == EffectFX.Burn)
            _burningFX.Play();
    }

    private void OnStopEffectFX(EffectFX effect)
    {
        if (effect is EffectFX.All or EffectFX.Freeze)
            _freezingFX.Stop();

        if (effect is EffectFX.All or EffectFX.Burn)
            _burningFX.Stop();
    }

    private void OnDamaged() => _bloodDrops.Emit(_bloodDropsCount);
}

/// <summary>Lets resources fly out of a dead enemy.</summary>
public sealed class ResourceVFXEnemyView : GeneralEnemyView
{
    [Authored] private readonly Transform _emittPoint = null!;

    private Action<ParticleSystem?, ResourceCapacity>? _throwPieces;

    public override void OnSubscribeEvents() => Model.OnDead += OnDead;

    private void OnDead()
    {
        foreach (var resource in Model.EnemyData.Resources)
            EventHolder<ResourceEvents.OnParticleRequest>.CallEvent(new(resource, _throwPieces ??= ThrowPieces));
    }

    private void ThrowPieces(ParticleSystem? pieces, ResourceCapacity resource)
    {
        if (pieces is null)
            return;

        pieces.Transform.Position = _emittPoint.Position;
        pieces.Material = resource.Data.VFXMaterial;
        pieces.Emit(resource.Capacity);
    }
}

/// <summary>The shadow climbs with the figure, which is ahead of its object on the fence. The dead cast none: they sink.</summary>
public sealed class ShadowEnemyView : GeneralEnemyView
{
    [Authored, FillsItself] private readonly ActivatableObject _activatableObject = null!;

    private Tween _climb;

    public override void OnSubscribeEvents()
    {
        Model.OnInit += OnInit;
        Model.OnClimbFence += OnClimbFence;
        Model.OnClimbFenceOver += Return;
        Model.OnDead += _activatableObject.Deactivate;
    }

    private void OnInit()
    {
        Return();
        _activatableObject.Activate();
    }

    private void OnClimbFence() =>
        _climb = _activatableObject.Transform.TweenLocalZ(Model.EnemyData.FenceClimbOffset, Model.EnemyData.FenceClimbDuration).Ease(Ease.InOutSine);

    private void Return()
    {
        _climb.Kill();
        _activatableObject.Transform.LocalPosition = Vector3.Zero;
    }
}

/// <summary>Decides who can see and hit the enemy: nobody, before it is in the yard.</summary>
public sealed class LayerEnemyView : GeneralEnemyView
{
    public override void OnSubscribeEvents()
    {
        Model.OnDefaultLayerSet += () => Object.Layer = World.Layers["AwaitEnemy"];
        Model.OnEnemyLayerSet += () => Object.Layer = World.Layers["Enemy"];
    }
}
