/*
 * Checks which failures to force a file to the disk Disk reports and which it lets pass. Probe
 * inherits from Disk to call its Force and Succeeds directly, with a handle or an error of the
 * test's choice.
 */
using System.Runtime.InteropServices;
using Engine;
using Microsoft.Win32.SafeHandles;

namespace Tests.Storage;

public sealed class DiskTests
{
    private static readonly bool IsMac = OperatingSystem.IsMacOS();

    [Fact]
    public void What_the_system_refuses_to_force_is_a_failure() => Assert.Throws<IOException>(Probe.ForceNoFile);

    [Fact]
    public void Only_a_disk_that_cannot_be_forced_is_forgiven()
    {
        // For these Succeeds returns false and doesn't throw. Some numbers differ between macOS
        // and Linux.
        var (noTerminal, notImplemented) = (25, IsMac ? 78 : 38);
        Assert.All([noTerminal, notImplemented], error => Assert.False(Probe.Succeeds(error)));

        var (inputOutput, noSpace, overQuota) = (5, 28, IsMac ? 69 : 122);
        Assert.All([inputOutput, noSpace, overQuota], error => Assert.Throws<IOException>(() => Probe.Succeeds(error)));
    }

    private sealed class Probe : Disk
    {
        public static void ForceNoFile()
        {
            // A number that no open file has. Not owning it, Dispose doesn't try to close it.
            using var file = new SafeFileHandle(1 << 20, ownsHandle: false);
            Force(file);
        }

        /// <param name="error">The system's answer.</param>
        public static bool Succeeds(int error) => Succeeds(() =>
        {
            // Imitates a failed system call: -1 as the result, the reason in the last error.
            Marshal.SetLastPInvokeError(error);
            return -1;
        });
    }
}
