using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Memory that the process has used and no longer needs.</summary>
internal static unsafe class SpareMemory
{
    /// <summary>Hands it back to the system. That takes several frames' time, so it belongs between two scenes.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);

        // The C library of Linux keeps what a graphics driver has freed, unless it is told otherwise.
        if (OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var trim))
            ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
