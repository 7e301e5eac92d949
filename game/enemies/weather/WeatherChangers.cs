namespace Game.Core;

/// <summary>Gives what comes later the materials of the weather, each time it is switched on.</summary>
public sealed class WeatherMaterialChanger : Component
{
    private readonly List<ModelRenderer> gameobjectRenderers = [];

    /// <summary>Some scenes have no weather.</summary>
    [Inject] private readonly WeatherController? weatherController;

    protected override void OnCreate() => Object.GetAllInChildren(gameobjectRenderers, includeInactive: true);

    protected override void OnEnable() => weatherController?.ApplyMaterials(gameobjectRenderers);
}

/// <summary>Shows another picture in another weather.</summary>
public sealed class WeatherSpriteChanger : Component
{
    [Authored] private readonly List<Settings> spriteSettings = [];
    [Authored, FillsItself] private readonly Image spriteRenderer = null!;

    private WeatherController weatherController = null!;

    [Inject]
    public void Construct(WeatherController weatherController) => this.weatherController = weatherController;

    protected override void OnStart()
    {
        if (spriteSettings.Find(setting => setting.WeatherData == weatherController.CurrentWeather).Sprite is { } sprite)
            spriteRenderer.Sprite = sprite;
    }

    public readonly record struct Settings(WeatherData WeatherData, Sprite? Sprite);
}
