using Raylib_cs;

namespace Engine;

/// <summary>The game's window for a world that a tool steps by itself: it draws only when a picture is wanted.</summary>
public sealed class StillWindow : IDisposable
{
    private readonly WindowLoop _loop;

    public StillWindow(World world, int width, int height)
    {
        GameWindow.OpenWindow("Taking pictures", new LaunchOptions { Width = width, Height = height }, icon: null);
        _loop = new WindowLoop(world, script: null);
        world.Draw = null;
        world.Screen.Resize(width, height);
    }

    /// <summary>Saves the world as it stands in a .png file.</summary>
    public void Save(string file)
    {
        // Shadows are drawn one frame ahead.
        _loop.Draw(picture: null);
        _loop.Draw(file);
    }

    public void Dispose()
    {
        _loop.Dispose();
        Raylib.CloseWindow();
    }
}
