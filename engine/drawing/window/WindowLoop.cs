using System.Diagnostics;
using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Steps a world sixty times a second and draws it into the open window. While the window is minimised, everything
/// stands still.
/// </summary>
internal sealed class WindowLoop : IPointerSource, IDisposable
{
    private readonly World _world;
    private readonly WindowScript? _script;
    private readonly Gl _gl = new();
    private readonly SceneRenderer _renderer;
    private readonly CardDevice _ui;
    private QuitRequests? _quitRequests;
    private bool _owesPicture;
    private bool _hasSpareMemory;
    private bool _hasFocus = true;

    public WindowLoop(World world, WindowScript? script)
    {
        _world = world;
        _script = script;
        _renderer = new SceneRenderer(world, _gl);
        _ui = new CardDevice(_gl);
        world.Draw = _ => Draw(_script?.TakePicture());
        world.Scenes.Unloaded += OnSceneUnloaded;
        world.Screen.PixelsPerInch = PixelsPerInch();

        if (script is not null)
            world.Pointer.Source = this;

        world.Pointer.Source ??= new WindowPointer(world.Screen);
        world.Keyboard.Source ??= new WindowKeyboard();
    }

    public string Renderer => _gl.Renderer;

    /// <summary>A virtual screen has no window manager that would minimise anything, so a script's word counts as well.</summary>
    private bool IsMinimised => Raylib.IsWindowMinimized() || _script is { IsMinimised: true };

    private bool IsOver => _quitRequests is { HasCome: true } || Raylib.WindowShouldClose() || _script is { WantsQuit: true };

    /// <summary>Plays until the window is closed, or the system asks the program to end.</summary>
    public void Play(QuitRequests quitRequests)
    {
        _quitRequests = quitRequests;
        var last = Stopwatch.GetTimestamp();

        while (!IsOver)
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
            _script?.Advance(Math.Min(seconds, Clock.LongestFrame));
            Raylib.SetTargetFPS(_world.Drawing.TargetFrameRate);
            _world.Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
            _world.Step(seconds);
        }
    }

    /// <summary>Plays as fast as possible, with the same time for every frame.</summary>
    public FrameFigures Measure(float seconds)
    {
        const float Frame = 1f / 60;

        for (var warmUp = Stopwatch.StartNew(); warmUp.Elapsed.TotalSeconds < 1;)
            _world.Step(Frame);

        var (frames, garbage) = (0, long.MaxValue);
        var work = Environment.CpuUsage.TotalTime;
        var clock = Stopwatch.StartNew();

        for (; clock.Elapsed.TotalSeconds < seconds; frames++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            _world.Step(Frame);
            garbage = Math.Min(garbage, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        work = Environment.CpuUsage.TotalTime - work;
        return new FrameFigures(frames / clock.Elapsed.TotalSeconds, work.TotalMilliseconds / frames, garbage);
    }

    /// <summary>A script's finger.</summary>
    PointerFrame IPointerSource.Read(List<FingerState> fingers)
    {
        var place = new Vector2(_script!.Pointer.X, Raylib.GetRenderHeight() - _script.Pointer.Y);
        fingers.Add(new FingerState(0, place / _world.Screen.PixelsPerUnit, _script.IsPressed));
        return new PointerFrame(HasFocus: true);
    }

    public void Dispose()
    {
        _world.Scenes.Unloaded -= OnSceneUnloaded;
        _renderer.Dispose();
    }

    private void OnSceneUnloaded(Scene scene) => _hasSpareMemory |= _renderer.ForgetScenery();

    /// <summary>Frees what the last scene has used. After the first frame of the next one, nothing holds on to it any more.</summary>
    private void GiveBackMemory()
    {
        _hasSpareMemory = false;
        _world.Ui.Painter.ForgetPictures();

        // The driver frees nothing until it is through with the last frame.
        _gl.Finish();
        SpareMemory.GiveBack();
    }

    private static float PixelsPerInch()
    {
        const float MillimetresPerInch = 25.4f;
        var monitor = Raylib.GetCurrentMonitor();
        return Raylib.GetMonitorPhysicalWidth(monitor) is > 0 and var width ? Raylib.GetMonitorWidth(monitor) * MillimetresPerInch / width : 0;
    }

    private void RestUntilRestored()
    {
        const int Milliseconds = 20;
        _world.NotifyPause(true);

        while (IsMinimised && !IsOver)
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

    /// <param name="picture">A .png file to save the frame in.</param>
    public void Draw(string? picture)
    {
        if (_hasSpareMemory)
            GiveBackMemory();

        // PERF: our own work comes before the first upload, which waits until the driver is through with the former frame.
        _renderer.Write((float)Raylib.GetRenderWidth() / Raylib.GetRenderHeight());
        _world.Ui.Draw(_ui, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        _renderer.Send();

        if (_owesPicture)
            Raylib.EndDrawing();

        Raylib.BeginDrawing();
        _renderer.Draw(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        _ui.Draw();

        if (picture is not null)
            Save(picture);

        // PERF: to show a frame, a software renderer waits for its last pixel. Shown once the next frame is prepared, the
        // pixels are filled while the game goes on, as a graphics card would do by itself.
        _owesPicture = _gl.IsSoftware;

        if (_owesPicture)
            _gl.Flush();
        else
            Raylib.EndDrawing();
    }

    private unsafe void Save(string file)
    {
        Rlgl.DrawRenderBatchActive();
        var picture = Raylib.LoadImageFromScreen();
        int length;
        sbyte* packed;

        fixed (byte* ending = ".png\0"u8)
            packed = (sbyte*)Raylib.ExportImageToMemory(picture, (sbyte*)ending, &length);

        try
        {
            File.WriteAllBytes(file, new ReadOnlySpan<byte>(packed, length));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            _world.Log.Error($"The picture {file} can't be written: {exception.Message}");
        }

        Raylib.MemFree(packed);
        Raylib.UnloadImage(picture);
    }
}
