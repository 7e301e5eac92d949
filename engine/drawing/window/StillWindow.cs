using Raylib_cs;

namespace Engine;

/// <summary>The game's window for a world that a tool steps by itself: it draws only when told to.</summary>
public sealed class StillWindow : IDisposable
{
    private readonly WindowLoop _loop;

    public StillWindow(World world, int width, int height)
    {
        WindowOpening.Open("Taking pictures", (width, height));
        Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        _loop = new WindowLoop(world, script: null);
        world.Draw = null;
        world.Screen.Resize(width, height);
    }

    /// <summary>Shows the world as it stands, without waiting for the screen.</summary>
    public void Draw() => _loop.Draw(picture: null);

    /// <summary>Saves the world as it stands in a .png file.</summary>
    public void Save(string file) => _loop.Draw(file);

    public void Dispose()
    {
        _loop.Dispose();
        Raylib.CloseWindow();
    }
}
