namespace Game.Core;

/// <summary>Changes between the fog of its scene and one for a special moment.</summary>
public sealed class FogController : Component, IInstaller
{
    [Authored] private readonly FogPreset _fogPreset;
    private FogPreset? _defaultFogPreset;
    private bool _isSpecial;

    public void InstallBindings(Container container) => container.Bind<FogController>().To(this);

    public void SetPreset()
    {
        var light = World.Drawing.Light;
        _defaultFogPreset ??= new FogPreset(light.HasFog, light.FogStart, light.FogEnd);
        _isSpecial = true;
        Apply(_fogPreset);
    }

    /// <summary>Back to the fog before the first <see cref="SetPreset"/>.</summary>
    public void SetDefault()
    {
        _isSpecial = false;

        if (_defaultFogPreset is { } fog)
            Apply(fog);
    }

    // The daylight brings its own fog in every frame in which it changes.
    protected override void OnAfterFrame()
    {
        if (_isSpecial)
            Apply(_fogPreset);
    }

    private void Apply(FogPreset preset) =>
        (World.Drawing.Light.HasFog, World.Drawing.Light.FogStart, World.Drawing.Light.FogEnd) = (preset.Fog, preset.Start, preset.End);

    /// <param name="Start">Metres from the camera.</param>
    public readonly record struct FogPreset(bool Fog, float Start, float End);
}
