using Engine;
using Microsoft.Win32.SafeHandles;

namespace Tests.Storage;

public sealed class DiskTests
{
    [Fact]
    public void What_the_system_refuses_to_force_is_a_failure() => Assert.Throws<IOException>(NoFile.Force);

    private sealed class NoFile : Disk
    {
        public static void Force()
        {
            using var file = new SafeFileHandle(1 << 20, ownsHandle: false);
            Force(file);
        }
    }
}
