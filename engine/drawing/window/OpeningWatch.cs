using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Listens to Raylib while it opens the window. Without a screen or without OpenGL it would run on into a crash, so the
/// program has to end while the reason is still being told.
/// </summary>
internal static unsafe class OpeningWatch
{
    /// <summary>Not initialised, no OpenGL, too old a version, no fitting picture format, no screen, and all that goes wrong with OpenGL on Windows.</summary>
    private static readonly string[] FatalSigns = ["Failed to initialize", "65537", "65542", "65543", "65545", "65550", "WGL: "];

    private static FailureReport? _report;

    public static void Begin(FailureReport report)
    {
        _report = report;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Listen);
    }

    public static void End() => Raylib.SetTraceLogLevel(TraceLogLevel.None);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Listen(int level, sbyte* format, sbyte* arguments)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)arguments);

        if (!FatalSigns.Any(text.Contains))
            return;

        var reason = text.Split("Description: ")[^1].Trim();
        _report!.Tell(new LaunchException(LaunchProblem.NoGraphics, $"No window can be opened ({reason}). The game needs a screen and OpenGL 3.3."));
        Environment.Exit(1);
    }
}
