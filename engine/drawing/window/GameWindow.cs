using System.Diagnostics;
using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The window in which a game is played: it opens the game's content and files, steps the world sixty times a second,
/// draws it, and closes cleanly. While it is minimised, everything stands still.
/// </summary>
public sealed class GameWindow : IPointerSource
{
    private const int ExitOk = 0;
    private const int ExitCannotStart = 1;
    private const int ExitLoggedErrors = 2;

    private readonly World _world;
    private readonly WindowScript? _script;
    private readonly SceneRenderer _renderer;
    private bool _hasFocus = true;

    private GameWindow(World world, WindowScript? script)
    {
        _world = world;
        _script = script;
        _renderer = new SceneRenderer(world, new Gl());
        world.Draw = _ => Draw();
        world.Screen.PixelsPerInch = PixelsPerInch();

        if (script is not null)
            world.Pointer.Source = this;
    }

    /// <summary>
    /// Plays until the window is closed, and returns the program's exit code. The name of the game stands in the window's
    /// title and names the folder of its saved games.
    /// </summary>
    public static int Run(string game, string[] arguments)
    {
        try
        {
            var options = LaunchOptions.Parse(arguments);

            if (options.WantsHelp)
            {
                Console.WriteLine($"{game}\n{LaunchOptions.Help}");
                return ExitOk;
            }

            return Run(game, options);
        }
        catch (Exception exception) when (exception is LaunchException or ContentException)
        {
            Console.Error.WriteLine(exception.Message);
            return ExitCannotStart;
        }
    }

    /// <summary>A script's finger.</summary>
    PointerFrame IPointerSource.Read(List<FingerState> fingers)
    {
        var place = new Vector2(_script!.Pointer.X, Raylib.GetRenderHeight() - _script.Pointer.Y);
        fingers.Add(new FingerState(0, place / _world.Screen.PixelsPerUnit, _script.IsPressed));
        return new PointerFrame(HasFocus: true);
    }

    private static int Run(string game, LaunchOptions options)
    {
        var script = options.Script is { } file ? new WindowScript(file, ReadScript(file)) : null;
        using var world = new World(new WorldOptions { Data = OpenData(game, options) });
        world.Log.Written += WriteLog;
        OpenSound(world.Sound, options);
        world.Content.Check();
        world.Scenes.Start(options.Scene);
        Open(game, options);

        try
        {
            var window = new GameWindow(world, script);
            window.Play();
            window._renderer.Dispose();
        }
        finally
        {
            Raylib.CloseWindow();
        }

        // A script is a test: it has failed if anything went wrong on the way.
        return script is not null && world.Log.ErrorCount > 0 ? ExitLoggedErrors : ExitOk;
    }

    private static DataFolder OpenData(string game, LaunchOptions options)
    {
        // Each system has its own place for this, and .NET knows them all.
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        var folder = options.DataFolder ?? Path.Combine(home, game);

        try
        {
            return new DataFolder(folder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new LaunchException($"{exception.Message} Or choose another folder with --data.", exception);
        }
    }

    private static void OpenSound(Audio sound, LaunchOptions options)
    {
        if (options.SoundFile is not { } file)
        {
            sound.OpenSpeakers();
            return;
        }

        try
        {
            sound.RecordTo(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new LaunchException($"No sound can be written into {file}: {exception.Message}", exception);
        }
    }

    private static string[] ReadScript(string file)
    {
        try
        {
            return File.ReadAllLines(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new LaunchException($"The script can't be read: {exception.Message}", exception);
        }
    }

    private static void Open(string game, LaunchOptions options)
    {
        OpeningWatch.Begin();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(options.Width, options.Height, game);

        OpeningWatch.End();
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 360);
    }

    private static float PixelsPerInch()
    {
        const float MillimetresPerInch = 25.4f;
        var monitor = Raylib.GetCurrentMonitor();
        return Raylib.GetMonitorPhysicalWidth(monitor) is > 0 and var width ? Raylib.GetMonitorWidth(monitor) * MillimetresPerInch / width : 0;
    }

    private static void WriteLog(LogLevel level, string text, string stackTrace)
    {
        if (level == LogLevel.Message)
            Console.WriteLine(text);
        else
            Console.Error.WriteLine(stackTrace.Length == 0 ? $"{level}: {text}" : $"{level}: {text}\n{stackTrace}");
    }

    private void Play()
    {
        var last = Stopwatch.GetTimestamp();

        while (!Raylib.WindowShouldClose() && _script is not { WantsQuit: true })
        {
            var now = Stopwatch.GetTimestamp();
            var seconds = (float)Stopwatch.GetElapsedTime(last, now).TotalSeconds;
            last = now;

            if (IsMinimised)
            {
                RestUntilRestored();
                last = Stopwatch.GetTimestamp();
                continue;
            }

            WatchFocus();
            _script?.Advance(seconds);
            Raylib.SetTargetFPS(_world.Drawing.TargetFrameRate);
            _world.Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            _world.Step(seconds);
        }
    }

    /// <summary>A virtual screen has no window manager that would minimise anything, so a script's word counts as well.</summary>
    private bool IsMinimised => Raylib.IsWindowMinimized() || _script is { IsMinimised: true };

    private void RestUntilRestored()
    {
        const int Milliseconds = 20;
        _world.NotifyPause(true);

        while (IsMinimised && !Raylib.WindowShouldClose() && _script is not { WantsQuit: true })
        {
            Thread.Sleep(Milliseconds);
            Raylib.PollInputEvents();
            _script?.Advance(Milliseconds / 1000f);
        }

        _world.NotifyPause(false);
    }

    private void WatchFocus()
    {
        var hasFocus = _script is not null || Raylib.IsWindowFocused();

        if (hasFocus == _hasFocus)
            return;

        _hasFocus = hasFocus;
        _world.NotifyFocus(hasFocus);
    }

    private void Draw()
    {
        Raylib.BeginDrawing();
        _renderer.Draw(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        _world.Ui.Draw();
        TakePicture();
        _renderer.DrawShadows(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Raylib.EndDrawing();
    }

    private void TakePicture()
    {
        if (_script?.Picture is not { } file)
            return;

        Rlgl.DrawRenderBatchActive();
        var picture = Raylib.LoadImageFromScreen();

        if (!Raylib.ExportImage(picture, file))
            _world.Log.Error($"The picture {file} can't be written. Does its folder exist?");

        Raylib.UnloadImage(picture);
        _script.Picture = null;
    }
}
