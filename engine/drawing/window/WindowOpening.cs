using Raylib_cs;

namespace Engine;

/// <summary>Opens the window, with its icon, where and as large as it suits the screen.</summary>
internal static class WindowOpening
{
    public static readonly (int Width, int Height) StandardSize = (1280, 720);

    /// <param name="size">Without one, the window suits the screen.</param>
    public static void Open(string title, (int Width, int Height)? size, FailureReport? report = null, string? icon = null)
    {
        OpeningWatch.Begin(report ?? new FailureReport(title));
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | ConfigFlags.HiddenWindow);
        var (width, height) = size ?? StandardSize;
        Raylib.InitWindow(width, height, title);
        OpeningWatch.End();
        PressWatch.Begin();
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(540, 480);

        if (File.Exists(icon))
            SetIcon(icon);

        if (size is null)
            SuitScreen();

        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    private static void SetIcon(string file)
    {
        // Raylib itself doesn't find it in every folder of Windows, like sounds.
        var picture = Raylib.LoadImageFromMemory(Path.GetExtension(file), File.ReadAllBytes(file));
        Raylib.SetWindowIcon(picture);
        Raylib.UnloadImage(picture);
    }

    /// <summary>Takes most of the screen, and leaves room for the title and the desktop's own bars. Small screens have none to spare: there the window is maximised.</summary>
    private static void SuitScreen()
    {
        const float Share = 0.8f;

        // The processor alone can't fill the pixels of a larger window in time.
        const int MostWithoutCard = 1080;
        var monitor = Raylib.GetCurrentMonitor();
        var (screenWidth, screenHeight) = (Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var height = Share * Math.Min(screenHeight, screenWidth / Screen.StandardAspect);

        if (new Gl().IsSoftware)
            height = Math.Min(height, MostWithoutCard);

        var (width, corner) = (height * Screen.StandardAspect, Raylib.GetMonitorPosition(monitor));
        Raylib.SetWindowSize((int)width, (int)height);
        Raylib.SetWindowPosition((int)(corner.X + ((screenWidth - width) / 2)), (int)(corner.Y + ((screenHeight - height) / 2)));

        if (height < StandardSize.Height)
            Raylib.MaximizeWindow();
    }
}
