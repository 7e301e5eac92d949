using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A message in a window of the system's own, for a program that has none, or none that still works.</summary>
internal static class MessageWindow
{
    /// <summary>Waits until the player has closed the message. Where nobody could see it, there is none.</summary>
    /// <param name="english">The same for xmessage, which knows only Latin letters.</param>
    public static void Show(string title, string text, string english)
    {
        const int ErrorSign = 0x10;
        const int InFront = 0x10000;

        if (OperatingSystem.IsWindows())
            _ = MessageBox(0, text, title, ErrorSign | InFront);
        else if (OperatingSystem.IsMacOS())
            TryRun("osascript", "-e", "on run words", "-e", "display alert (item 1 of words) message (item 2 of words) as critical", "-e", "end run", title, text);
        else if (HasScreen)
            _ = TryRun("zenity", "--error", "--no-markup", "--title", title, "--text", text)
                || TryRun("kdialog", "--title", title, "--error", text)
                || TryRun("xmessage", "-center", english.Replace(". ", ".\n"));
    }

    private static bool HasScreen => Environment.GetEnvironmentVariable("VIRTUAL_SCREEN") is null
        && (Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 });

    /// <summary>Whether there is such a program, and it showed the message. Each argument reaches it as it is, whatever signs a folder's name has.</summary>
    private static bool TryRun(string program, params string[] arguments)
    {
        const int ClosedWithoutAnswer = 1;
        var start = new ProcessStartInfo(program, arguments);

        // Where the player's locale isn't installed, zenity refuses all that isn't ASCII.
        if (OperatingSystem.IsLinux())
            start.Environment["LC_ALL"] = "C.UTF-8";

        try
        {
            using var process = Process.Start(start)!;
            process.WaitForExit();
            return process.ExitCode is 0 or ClosedWithoutAnswer;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [DllImport("user32", EntryPoint = "MessageBoxW", CharSet = CharSet.Unicode)]
    private static extern int MessageBox(nint owner, string text, string title, int style);
}
