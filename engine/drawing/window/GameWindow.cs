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
    public static int Run(string game, string[] arguments, string? icon = null, WorldOptions? basis = null, Action<World>? onCreated = null)
    {
        try
        {
            var options = LaunchOptions.Parse(arguments);

            if (!options.WantsHelp)
                return Run(game, options, icon, basis ?? new WorldOptions(), onCreated);

            Console.WriteLine($"{game}\n{LaunchOptions.Help}");
            return ExitOk;
        }
        catch (Exception exception) when (exception is LaunchException or ContentException)
        {
            Console.Error.WriteLine(exception.Message);
            return ExitCannotStart;
        }
    }

    /// <summary>Shows a world for some seconds, after a second to warm up, and tells how fast that went.</summary>
    public static FrameFigures Measure(World world, float seconds)
    {
        OpenWindow("Measuring", new LaunchOptions(), icon: null);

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

    private static int Run(string game, LaunchOptions options, string? icon, WorldOptions basis, Action<World>? onCreated)
    {
        var script = options.Script is { } file ? OpenScript(file) : null;
        var data = OpenData(game, options);
        using var claim = Try("The game can't start", data.Claim);
        using var internet = new Internet();
        using var world = new World(basis with
        {
            Data = data,
            IsDebug = options.IsDebug,
            Network = internet,
            Variable = Environment.GetEnvironmentVariable,
        });

        world.Log.Written += WriteLog;
        onCreated?.Invoke(world);
        OpenSound(world.Sound, options);
        world.Scenes.Start(options.Scene);

        // All content is read while the window opens, so that the player waits only for the slower of the two.
        var check = Task.Run(world.Content.Prepare);
        WarmUp.Begin(world);
        OpenWindow(game, options, icon is null ? null : Path.Combine(world.Options.ContentFolder, icon));

        try
        {
            using var loop = new WindowLoop(world, script);
            check.GetAwaiter().GetResult();
            loop.Play();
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
            return WindowScript.Parse(file, Try("The script can't be read", () => File.ReadAllLines(file)));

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
        return Try("Choose another folder with --data", () => new DataFolder(options.DataFolder ?? Path.Combine(home, game)));
    }

    private static void OpenSound(Audio sound, LaunchOptions options)
    {
        if (options.SoundFile is not { } file)
            sound.OpenSpeakers();
        else
            Try("The sound can't be recorded", () => { sound.RecordTo(file); return file; });
    }

    private static T Try<T>(string problem, Func<T> open)
    {
        try
        {
            return open();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new LaunchException($"{problem}. {exception.Message}", exception);
        }
    }

    internal static void OpenWindow(string title, LaunchOptions options, string? icon)
    {
        OpeningWatch.Begin();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(options.Width, options.Height, title);
        OpeningWatch.End();
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(540, 480);

        if (!File.Exists(icon))
            return;

        // Raylib itself doesn't find it in every folder of Windows, like sounds.
        var picture = Raylib.LoadImageFromMemory(Path.GetExtension(icon), File.ReadAllBytes(icon));
        Raylib.SetWindowIcon(picture);
        Raylib.UnloadImage(picture);
    }

    private static void WriteLog(LogLevel level, string text, string stackTrace)
    {
        if (level == LogLevel.Message)
            Console.WriteLine(text);
        else
            Console.Error.WriteLine(stackTrace.Length == 0 ? $"{level}: {text}" : $"{level}: {text}\n{stackTrace}");
    }
}
