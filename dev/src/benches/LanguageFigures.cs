using System.Diagnostics;
using Game.UI;

namespace Dev.Benches;

/// <summary>Switching the language in the first level, with the settings window open.</summary>
public static class LanguageFigures
{
    /// <summary>The slowest first switch to a language, from loading its font until the next frame's letters are drawn.</summary>
    [Figure("language-switch", "ms")]
    public static double Switch()
    {
        using var world = GameSetup.Start("FirstLevel", static world => world.Objects.Find<InGameUIController>() is not null);
        var device = new NoUiDevice();
        world.Objects.Find<GameSettingsController>()!.EnterSettings();
        world.StepFor(seconds: 0.5f);
        world.Ui.Draw(device, 1920, 1080);

        return LocalizationSettings.Languages.Max(language =>
        {
            var start = Stopwatch.GetTimestamp();
            Localization.Instance.SetLanguages(language);
            world.Ui.Rebuild();
            world.Ui.Draw(device, 1920, 1080);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        });
    }
}
