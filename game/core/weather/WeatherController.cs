/*
 * Settles on one weather in OnCreate, either the index that WeatherSave holds or a new draw, and
 * puts it into the scene in OnStart: materials, light, air effects, then the thunder routine. The
 * choice stays in currentWeatherData, which is null when the list is empty, and then nothing is
 * applied. WeatherMaterialChanger comes back later through ApplyMaterials with its own renderers.
 */
namespace Game.Core;

/// <summary>Draws one of the scene's kinds of weather, and lets it rain, blow and thunder round the player.</summary>
public sealed class WeatherController : Component, IInstaller
{
    private readonly List<ModelRenderer> renderers = [];

    /// <summary>Saves know them by their places: add new ones at the end.</summary>
    [Authored] private readonly List<WeatherData> levelPossibleData = [];
    [Authored] private readonly Daylight directionalLight = null!;

    private CharacterController player = null!;
    private SoundHandler soundHandler = null!;
    private WeatherSave _weatherSave = null!;
    private WeatherData? currentWeatherData;

    /// <summary>None if the scene offers no weather.</summary>
    public WeatherData? CurrentWeather => currentWeatherData;

    public void InstallBindings(Container container) => container.Bind<WeatherController>().To(this);

    [Inject]
    public void Construct(CharacterController player, SoundHandler soundHandler) => (this.player, this.soundHandler) = (player, soundHandler);

    public void ApplyMaterials() => ApplyMaterials(renderers);

    /// <summary>
    /// The parameter hides the field of the same name. Materials are looked up as they are now, so
    /// a repeated call starts from those already swapped.
    /// </summary>
    public void ApplyMaterials(List<ModelRenderer> renderers)
    {
        if (currentWeatherData is null)
            return;

        foreach (var renderer in renderers)
        {
            // Renderers may have been destroyed since they were collected. The list is assigned
            // only if a material has a replacement; the others in it stay.
            if (renderer.IsAlive() && renderer.Materials.Exists(material => currentWeatherData.GetWeatherMaterial(material) is not null))
                renderer.Materials = renderer.Materials.ConvertAll(material => currentWeatherData.GetWeatherMaterial(material) ?? material);
        }
    }

    public void ClearWeatherSave() => _weatherSave.Clean();

    protected override void OnCreate() => InitializeSaves();

    protected override void OnStart()
    {
        if (currentWeatherData is not { } weather)
            return;

        // Inactive objects are included, so they already look right when they are switched on
        // later.
        World.Objects.Current.FindAll(renderers, includeInactive: true);
        ApplyMaterials();

        if (weather.Light.Enabled)
            directionalLight.Take(weather.Light);

        // All three share one channel, so only the last ambient sound is heard.
        Apply(weather.Fog);
        Apply(weather.Wind);
        Apply(weather.Rain);

        if (weather.Lightning.Enabled)
            Run(Thunder(weather.Lightning));
    }

    protected override void OnDisable()
    {
        // The sound handler may be gone before this component is disabled.
        if (soundHandler.IsAlive())
            soundHandler.StopWeatherAmbient();
    }

    private void InitializeSaves()
    {
        _weatherSave = new WeatherSave(World.Preferences);
        _weatherSave.Initialize();

        if (levelPossibleData.Count == 0)
            return;

        // A saved index can be too high for this scene's list: 3 with three entries is drawn
        // again. Saving also sets WeatherIndex, which is read next.
        if (!_weatherSave.IsWeatherSaved || _weatherSave.WeatherIndex >= levelPossibleData.Count)
            _weatherSave.SaveCurrentWeather(DrawWeather());

        currentWeatherData = levelPossibleData[_weatherSave.WeatherIndex];
    }

    /// <summary>A new game always begins with the first weather of the list.</summary>
    private int DrawWeather() => GeneralSaveHandler.IsInitialized ? World.Random.Whole(0, levelPossibleData.Count - 1) : 0;

    private void Apply(AirSettings air)
    {
        if (!air.Enabled)
            return;

        if (air.ParticlePrefab is { } effect)
            World.Objects.Copy(effect, player.Transform).Transform.LocalPosition = air.SpawnOffset;

        // Without clips, the sound of an earlier call goes on.
        if (air.AmbientSounds.Count > 0)
            soundHandler.PlayWeatherAmbient(World.Random.Pick(air.AmbientSounds));
    }

    private IEnumerator<Wait> Thunder(LightningSettings lightning)
    {
        while (true)
        {
            // Waiting comes first, so no flash greets the start. With the default values, flashes
            // begin 11.1 to 31.1 seconds apart, as the 1.1 seconds of brightening and dimming are
            // added.
            yield return Wait.Seconds(World.Random.Range(lightning.LightningCooldown.From, lightning.LightningCooldown.To));

            if (lightning.Sounds.Count > 0)
                soundHandler.PlayWeatherEvent(World.Random.Pick(lightning.Sounds));

            yield return Wait.For(ChangeSun(lightning.LightningIntensity, lightning.LightningMoveForwardTime));
            // Goes back to 1, whatever the intensity was before the flash.
            yield return Wait.For(ChangeSun(1, lightning.LightningMoveBackwardTime));
        }
    }

    private Tween ChangeSun(float intensity, float seconds) =>
        World.Tweens.Value(directionalLight, static sun => sun.Intensity, static (sun, value) => sun.Intensity = value, intensity, seconds);
}
