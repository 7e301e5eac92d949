using Raylib_cs;

namespace Engine;

/// <summary>Opens a window and plays a game in it.</summary>
public static class GameWindow
{
    private const int ExitOk = 0;
    private const int ExitCannotStart = 1;
    private const int ExitLoggedErrors = 2;

    // The environment is changed safely only before other threads of ours read it.
    static GameWindow() => DriverThread.Request();

    /// <summary>Plays until the window is closed, and returns the program's exit code.</summary>
    /// <param name="game">Stands in the window's title and names the folder of saved games.</param>
    /// <param name="arguments">Of the command line; --help lists them.</param>
    /// <param name="icon">A .png file in the content folder.</param>
    /// <param name="basis">For a program that brings classes or content of its own.</param>
    /// <param name="onCreated">Gets the world before its first frame, for a tool that watches it.</param>
    /// <param name="explain">
    /// Says to the player why the game can't start or go on. The preferences may name the player's language. Without this only the console tells.
    /// </param>
    public static int Run(
        string game,
        string[] arguments,
        string? icon = null,
        WorldOptions? basis = null,
        Action<World>? onCreated = null,
        Func<LaunchException, Preferences, string>? explain = null)
    {
        var report = new FailureReport(game, explain);
        AppDomain.CurrentDomain.UnhandledException += report.TellCrash;

        try
        {
            var options = LaunchOptions.Parse(arguments);

            if (!options.WantsHelp)
                return Run(game, options, icon, basis ?? new WorldOptions(), onCreated, report);

            Console.WriteLine($"{game}\n{LaunchOptions.Help}");
            return ExitOk;
        }
        catch (Exception exception) when (exception is LaunchException or ContentException)
        {
            report.Tell(exception as LaunchException ?? new LaunchException(LaunchProblem.DamagedContent, exception.Message, exception));
            return ExitCannotStart;
        }
        finally
        {
            AppDomain.CurrentDomain.UnhandledException -= report.TellCrash;
        }
    }

    /// <summary>Shows a world for some seconds, after a second to warm up, and tells how fast that went.</summary>
    public static FrameFigures Measure(World world, float seconds)
    {
        WindowOpening.Open("Measuring", WindowOpening.StandardSize);

        try
        {
            Raylib.ClearWindowState(ConfigFlags.VSyncHint);
            using var loop = new WindowLoop(world, script: null);
            return loop.Measure(seconds);
        }
        finally
        {
            Raylib.CloseWindow();
        }
    }

    private static int Run(string game, LaunchOptions options, string? icon, WorldOptions basis, Action<World>? onCreated, FailureReport report)
    {
        report.HasNoWindow = options.Script is not null;
        var script = options.Script is { } file ? OpenScript(file) : null;
        var data = report.Data = OpenData(game, options);
        using var claim = Try(LaunchProblem.CannotSave, "The game can't start", data.Claim, data.Path);
        var log = report.Log = new LogFile(data);
        log.Add(FormattableString.Invariant($"{game} {basis.Device.GameVersion}, {DateTime.Now:yyyy-MM-dd HH:mm}, {basis.Device.System}, {basis.Device.Model}"));
        using var quitRequests = new QuitRequests();
        using var internet = new Internet();
        using var world = new World(basis with
        {
            Data = data,
            IsDebug = options.IsDebug,
            Network = internet,
            Variable = Environment.GetEnvironmentVariable,
        });

        world.Log.Written += (level, text, stackTrace) => WriteLog(log, level, text, stackTrace);

        foreach (var finding in data.Findings)
            world.Log.Warning(finding);

        // Whoever asks for them later might go on without them.
        Try(LaunchProblem.CannotRead, "The game can't start", () => { world.Preferences.Open(); return world; });
        onCreated?.Invoke(world);
        OpenSound(world.Sound, options);
        world.Scenes.Start(options.Scene);

        // All content is read while the window opens, so that the player waits only for the slower of the two.
        var check = Task.Run(world.Content.Prepare);
        WarmUp.Begin(world);

        // A script's places are pixels of the standard window.
        var size = options.Size ?? (script is null ? null : WindowOpening.StandardSize);
        WindowOpening.Open(game, size, report, icon is null ? null : Path.Combine(world.Options.ContentFolder, icon));

        try
        {
            using var loop = new WindowLoop(world, script);
            log.Add($"Graphics: {loop.Renderer}");
            check.GetAwaiter().GetResult();
            loop.Play(quitRequests);
        }
        finally
        {
            Raylib.CloseWindow();
        }

        // A script is a test: it has failed if anything went wrong on the way.
        return script is not null && world.Log.ErrorCount > 0 ? ExitLoggedErrors : ExitOk;
    }

    private static WindowScript OpenScript(string file)
    {
        if (file != LaunchOptions.StandardInput)
            return WindowScript.Parse(file, Try(LaunchProblem.WrongOption, "The script can't be read", () => File.ReadAllLines(file)));

        return WindowScript.Follow("standard input", Lines());

        static IEnumerable<string> Lines()
        {
            while (Console.ReadLine() is { } line)
                yield return line;
        }
    }

    private static DataFolder OpenData(string game, LaunchOptions options)
    {
        // Each system has its own place for this, and .NET knows them all.
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        var folder = options.DataFolder ?? Path.Combine(home, game);
        return Try(LaunchProblem.CannotSave, "The game can't start", () => new DataFolder(folder), folder);
    }

    private static void OpenSound(Audio sound, LaunchOptions options)
    {
        if (options.SoundFile is not { } file)
            sound.OpenSpeakers();
        else
            Try(LaunchProblem.WrongOption, "The sound can't be recorded", () => { sound.RecordTo(file); return file; });
    }

    private static T Try<T>(LaunchProblem problem, string message, Func<T> open, string? place = null)
    {
        try
        {
            return open();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            var (cause, where) = exception switch
            {
                FolderTakenException => (LaunchProblem.AlreadyRunning, place),
                UnreadableFileException unreadable => (LaunchProblem.CannotRead, unreadable.Path),
                _ => (problem, place),
            };

            throw new LaunchException(cause, $"{message}. {exception.Message}", exception, where ?? "");
        }
    }

    private static void WriteLog(LogFile file, LogLevel level, string text, string stackTrace)
    {
        var entry = (level == LogLevel.Message ? text : $"{level}: {text}") + (stackTrace.Length == 0 ? "" : $"\n{stackTrace}");
        (level == LogLevel.Message ? Console.Out : Console.Error).WriteLine(entry);
        file.Add(entry);
    }
}
