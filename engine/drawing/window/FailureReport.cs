namespace Engine;

/// <summary>Tells why the program can't start or go on: developers on the console and in the log, and players in a window.</summary>
/// <param name="explain">Says it in the player's words and language, which the preferences may name. Without this there is no window.</param>
internal sealed class FailureReport(string game, Func<LaunchException, Preferences, string>? explain = null)
{
    /// <summary>The player's, once it is open.</summary>
    public DataFolder Data { get; set; } = new();

    /// <summary>Of this run, once it has the data folder to itself.</summary>
    public LogFile? Log { get; set; }

    /// <summary>Nobody would close it, as in a test.</summary>
    public bool HasNoWindow { get; set; }

    public void Tell(LaunchException failure)
    {
        Console.Error.WriteLine(failure.Message);
        Log?.Add(failure.Message);
        ShowWindow(failure);
    }

    /// <summary>For an exception that nobody catches. .NET itself writes it on the console.</summary>
    public void TellCrash(object sender, UnhandledExceptionEventArgs crash)
    {
        var text = $"{crash.ExceptionObject}";
        Log?.Add(text);
        ShowWindow(new LaunchException(LaunchProblem.Crash, text, place: Log?.Path ?? ""));
    }

    private void ShowWindow(LaunchException failure)
    {
        if (explain is null || HasNoWindow)
            return;

        var text = failure.Problem == LaunchProblem.WrongOption ? failure.Message : explain(failure, OpenPreferences());
        MessageWindow.Show(game, text, failure.Message);
    }

    /// <summary>None if they are what can't be read.</summary>
    private Preferences OpenPreferences()
    {
        var preferences = new Preferences(Data, new Log());

        try
        {
            preferences.Open();
            return preferences;
        }
        catch (UnreadableFileException)
        {
            return new Preferences(new DataFolder(), new Log());
        }
    }
}
