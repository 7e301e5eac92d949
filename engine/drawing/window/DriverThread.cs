using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Asks Mesa, the OpenGL of most Linux systems, to work on a thread of its own. Its software renderer then sets up one
/// frame's triangles while the game makes the next frame. Every upload of more than a few kilobytes waits for that thread.
/// </summary>
internal static class DriverThread
{
    /// <summary>Before a window is opened. What the player has set in the environment holds.</summary>
    public static void Request()
    {
        if (!OperatingSystem.IsLinux())
            return;

        // The variables that .NET sets are a copy, which native libraries don't see.
        _ = SetVariable("mesa_glthread", "true", overwrites: false);

        // Or Mesa would announce the setting on the console.
        _ = SetVariable("MESA_DEBUG", "silent", overwrites: false);
    }

    [DllImport("libc", EntryPoint = "setenv")]
    private static extern int SetVariable(string name, string value, bool overwrites);
}
