/*
 * Plays particles, materials and sounds for what happens to the motorbike. The three views work
 * apart from each other and react only to events of the model. FXMotorbikeView and
 * SoundMotorbikeView keep no state of their own, while ImmortalityEffectMotorbikeView remembers
 * the normal materials so that it can put them back.
 */
namespace Game.Entity;

public sealed class FXMotorbikeView : MotorbikeView
{
    [Authored] private readonly ParticleSystem _ridingSmoke = null!;
    [Authored] private readonly ParticleSystem _explosion = null!;
    [Authored] private readonly List<ParticleSystem> _brokenFXs = [];
    [Inject] private readonly FXPoolProvider _fxProvider = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnDamaged += OnDamaged;
        Model.OnExplosion += OnExplosion;
        Model.OnRestore += OnRestore;
        Model.OnMotionStart += OnMotionStart;
        Model.OnMotionStop += OnMotionStop;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDamaged -= OnDamaged;
        Model.OnExplosion -= OnExplosion;
        Model.OnRestore -= OnRestore;
        Model.OnMotionStart -= OnMotionStart;
        Model.OnMotionStop -= OnMotionStop;
    }

    private void OnDamaged()
    {
        // When the provider has no hit effect to give, the blow simply goes without one.
        if (!_fxProvider.TryGetFXSystem(FXType.Hit, out var hit))
            return;

        // Switched on before it plays, since an inactive object would show nothing.
        hit.Object.SetActive(true);
        // The effect is placed once and doesn't follow a motorbike that rides on.
        hit.Transform.Position = Transform.Position;
        hit.Play();
    }

    private void OnExplosion()
    {
        _explosion.Play();

        foreach (var effect in _brokenFXs)
            effect.Play();
    }

    private void OnRestore(bool isReview)
    {
        // Clears the particles still in the air as well, so that a restored motorbike doesn't
        // stand in its old smoke.
        _explosion.Stop(clear: true);

        foreach (var effect in _brokenFXs)
            effect.Stop(clear: true);
    }

    private void OnMotionStart() => _ridingSmoke.Play();

    private void OnMotionStop() => _ridingSmoke.Stop();
}

/// <summary>Glows all over while nothing can hurt it.</summary>
public sealed class ImmortalityEffectMotorbikeView : MotorbikeView
{
    [Authored] private readonly ParticleSystem _immortalAreaFX = null!;
    [Authored] private readonly Material _immortalMaterial = null!;
    [Authored] private readonly List<ModelRenderer> _renderers = [];

    /// <summary>
    /// The normal materials, one list for each renderer in the order of _renderers. Null until the
    /// first immortality.
    /// </summary>
    private List<List<Material>>? _materialsPreset;

    public override void OnSubscribeEvents()
    {
        Model.OnImmortalityStart += OnImmortalityStart;
        Model.OnImmortalityComplete += OnImmortalityComplete;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnImmortalityStart -= OnImmortalityStart;
        Model.OnImmortalityComplete -= OnImmortalityComplete;
    }

    private void OnImmortalityStart(Timer timer)
    {
        _immortalAreaFX.Play();
        // Saved only the first time. If immortality started again before it was over, a second
        // look would take the immortal material for the normal one.
        _materialsPreset ??= _renderers.ConvertAll(static renderer => renderer.Materials);

        foreach (var renderer in _renderers)
            renderer.Materials = [.. renderer.Materials.Select(_ => _immortalMaterial)];
    }

    private void OnImmortalityComplete()
    {
        _immortalAreaFX.Stop(clear: true);

        // Without a saved list the count is null and the comparison false, so an end without a
        // start changes no materials.
        for (var i = 0; i < _materialsPreset?.Count; i++)
            _renderers[i].Materials = _materialsPreset[i];
    }
}

/// <summary>Its engine, the blows it takes, its alarm and its end.</summary>
public sealed class SoundMotorbikeView : MotorbikeView
{
    /// <summary>
    /// Apart from _voice, so that stopping the engine doesn't cut off a blow or the alarm.
    /// </summary>
    [Authored] private readonly AudioSource _engine = null!;
    [Authored] private readonly AudioSource _voice = null!;
    [Authored] private readonly SoundPackData _hit = null!;
    [Authored] private readonly SoundPackData _alarm = null!;
    [Authored] private readonly SoundPackData _blast = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnMotionStart += _engine.Play;
        Model.OnMotionStop += _engine.Stop;
        Model.OnDamaged += OnDamaged;
        Model.OnStageChanged += OnStageChanged;
        Model.OnExplosion += OnExplosion;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnMotionStart -= _engine.Play;
        Model.OnMotionStop -= _engine.Stop;
        Model.OnDamaged -= OnDamaged;
        Model.OnStageChanged -= OnStageChanged;
        Model.OnExplosion -= OnExplosion;
    }

    private void OnDamaged() => _hit.PlayAny(_voice);

    /// <summary>
    /// The alarm is the same for every stage; the number isn't used.
    /// </summary>
    private void OnStageChanged(int stage) => _alarm.PlayAny(_voice);

    private void OnExplosion() => _blast.PlayAny(_voice);
}
