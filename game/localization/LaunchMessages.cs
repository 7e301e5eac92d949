using System.Text.Json;

namespace Game;

/// <summary>
/// Tells the player why the game can't start. The texts come from the program itself, which holds a copy of them: the content may be
/// damaged, or missing.
/// </summary>
public static class LaunchMessages
{
    private static readonly JsonSerializerOptions Lenient = new() { ReadCommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public static string Explain(LaunchException failure, Preferences preferences)
    {
        var key = failure.Problem switch
        {
            LaunchProblem.AlreadyRunning => "start_running",
            LaunchProblem.CannotSave => "start_saving",
            LaunchProblem.CannotRead => "start_reading",
            LaunchProblem.NoGraphics => "start_opengl",
            LaunchProblem.DamagedContent => "start_files",
            _ => "start_crash",
        };

        var code = LocalizationSettings.GetLanguageVariant(LanguageOf(preferences));
        return (Read(code).GetValueOrDefault(key) ?? Read("start")[key]).Replace("{0}", failure.Place);
    }

    /// <summary>The player's choice, or else the system's language.</summary>
    private static VantrelLanguages LanguageOf(Preferences preferences)
    {
        var language = Enum.TryParse<VantrelLanguages>(preferences.GetText(LocalizationService.LanguageSaveKey), out var chosen)
            ? chosen
            : SystemLanguage.Of(new Device().Language);
        return language == VantrelLanguages.ChineseTraditional ? VantrelLanguages.Chinese : language;
    }

    /// <summary>The translations into a language, or the English texts of one file.</summary>
    private static Dictionary<string, string> Read(string name)
    {
        using var texts = typeof(LaunchMessages).Assembly.GetManifestResourceStream($"localization/{name}");
        return texts is null ? [] : JsonSerializer.Deserialize<Dictionary<string, string>>(texts, Lenient)!;
    }
}
