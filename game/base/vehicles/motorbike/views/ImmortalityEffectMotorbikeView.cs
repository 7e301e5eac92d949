/*
 * Puts one material on all listed renderers and plays an effect when immortality starts, then
 * undoes both when it completes. _materialsPreset links the two handlers: it holds the earlier
 * materials by renderer index, so the order of _renderers must not change in between.
 */
namespace Game.Entity;

/// <summary>Glows all over while nothing can hurt it.</summary>
public sealed class ImmortalityEffectMotorbikeView : MotorbikeView
{
    [Authored] private readonly ParticleSystem _immortalAreaFX = null!;
    [Authored] private readonly Material _immortalMaterial = null!;
    [Authored] private readonly List<ModelRenderer> _renderers = [];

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
        // Saved before the swap and only once, so a second start can't save the immortal material
        // as the normal look.
        _materialsPreset ??= _renderers.ConvertAll(static renderer => renderer.Materials);

        foreach (var renderer in _renderers)
            renderer.Materials = [.. renderer.Materials.Select(_ => _immortalMaterial)];
    }

    private void OnImmortalityComplete()
    {
        _immortalAreaFX.Stop(clear: true);

        // Before any start the preset is null, the comparison is false and nothing is restored.
        for (var i = 0; i < _materialsPreset?.Count; i++)
            _renderers[i].Materials = _materialsPreset[i];
    }
}
