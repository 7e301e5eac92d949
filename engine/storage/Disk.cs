using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>The steps in which files reach the disk. Between any two of them the program may be killed, or the power may fail.</summary>
public class Disk
{
    /// <summary>Writes into a file, which is made if need be. That survives the program, but not yet a power cut.</summary>
    /// <param name="start">Where in the file the bytes begin.</param>
    public virtual void Write(string path, ReadOnlySpan<byte> bytes, long start)
    {
        using var file = File.OpenHandle(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        RandomAccess.Write(file, bytes, start);
    }

    /// <summary>Writes a whole file, and waits until the disk has it.</summary>
    public virtual void WriteSurely(string path, ReadOnlySpan<byte> bytes)
    {
        using var file = File.OpenHandle(path, FileMode.Create, FileAccess.Write, FileShare.Read);
        RandomAccess.Write(file, bytes, 0);
        RandomAccess.FlushToDisk(file);
    }

    /// <summary>Waits until the disk has all of a file.</summary>
    public virtual void Force(string path)
    {
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        RandomAccess.FlushToDisk(file);
    }

    /// <summary>Waits until the disk has the names of all files in a folder. Windows needs no telling: it keeps names in order by itself.</summary>
    public virtual void ForceNames(string folder)
    {
        if (OperatingSystem.IsWindows())
            return;

        // .NET opens no folders.
        using var handle = new SafeFileHandle(Open(folder, flags: 0), ownsHandle: true);

        if (!handle.IsInvalid)
            RandomAccess.FlushToDisk(handle);
    }

    /// <summary>Puts a file in another one's place, in one step.</summary>
    public virtual void Replace(string from, string to) => Insist(() => File.Move(from, to, overwrite: true));

    public virtual void Delete(string path) => Insist(() => File.Delete(path));

    /// <summary>On Windows a virus scanner or a backup may hold a file for a moment.</summary>
    private static void Insist(Action step)
    {
        for (var patience = 20; ; patience--)
        {
            try
            {
                step();
                return;
            }
            catch (Exception exception) when (patience > 0 && OperatingSystem.IsWindows() && exception is IOException or UnauthorizedAccessException)
            {
                Thread.Sleep(20);
            }
        }
    }

    [DllImport("libc", EntryPoint = "open")]
    private static extern int Open(string path, int flags);
}
