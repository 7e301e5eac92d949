namespace Game.Core;

/// <summary>Keeps the weather in the preferences from scene to scene, until it is cleared.</summary>
public sealed class WeatherSave(Preferences preferences)
{
    private const string _saveKey = "WEATHER";

    private int _currentWeatherIndex = -1;

    public bool IsWeatherSaved => _currentWeatherIndex >= 0;

    public int WeatherIndex => _currentWeatherIndex;

    public void Initialize() => _currentWeatherIndex = preferences.GetInt(_saveKey, -1);

    public void SaveCurrentWeather(int weatherIndex)
    {
        _currentWeatherIndex = weatherIndex;
        preferences.SetInt(_saveKey, weatherIndex);
        preferences.Flush();
    }

    /// <summary>The next scene draws anew. This one keeps its weather.</summary>
    public void Clean()
    {
        preferences.Delete(_saveKey);
        preferences.Flush();
    }
}
