using System.Diagnostics;

namespace Dev.Benches;

/// <summary>This program once more, in a process that has compiled and loaded nothing yet.</summary>
internal static class DevProgram
{
    /// <param name="capturesOutput">Its output goes to the result's <see cref="Process.StandardOutput"/> instead of the console.</param>
    public static Process Start(bool capturesOutput, params string[] arguments) =>
        Process.Start(new ProcessStartInfo("dotnet", [typeof(DevProgram).Assembly.Location, .. arguments]) { RedirectStandardOutput = capturesOutput })!;
}
