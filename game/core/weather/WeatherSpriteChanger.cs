/*
 * Looks up the controller's current weather once, in OnStart, after WeatherController has chosen
 * it in OnCreate, and swaps the image's sprite.
 */
namespace Game.Core;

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
        // The first match counts. Without one, Find returns a default struct whose Sprite is null,
        // so the image keeps its picture.
        if (spriteSettings.Find(setting => setting.WeatherData == weatherController.CurrentWeather).Sprite is { } sprite)
            spriteRenderer.Sprite = sprite;
    }

    public readonly record struct Settings(WeatherData WeatherData, Sprite? Sprite);
}
