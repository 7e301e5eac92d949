using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Engine;

/// <summary>The steps in which files reach the disk. Between any two of them the program may be killed, or the power may fail.</summary>
public class Disk
{
    /// <summary>EINVAL, ENOTTY, ENOSYS, ENOTSUP and EOPNOTSUPP: this disk can't do what it was asked for, which is no failure.</summary>
    private static readonly int[] Unable = OperatingSystem.IsMacOS() ? [22, 25, 78, 45, 102] : [22, 25, 38, 95];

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
        Force(file);
    }

    /// <summary>Waits until the disk has all of a file. If it refuses, all has to be written anew: the system may have dropped it.</summary>
    public virtual void Force(string path)
    {
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        Force(file);
    }

    /// <summary>Waits until the disk has the names of all files in a folder. Windows needs no telling: it keeps names in order by itself.</summary>
    public virtual void ForceNames(string folder)
    {
        if (OperatingSystem.IsWindows())
            return;

        // .NET opens no folders.
        using var handle = new SafeFileHandle(Open(folder, flags: 0), ownsHandle: true);

        if (handle.IsInvalid)
            throw Failure();

        Force(handle);
    }

    /// <summary>Puts a file in another one's place, in one step.</summary>
    public virtual void Replace(string from, string to) => InsistOnWindows(() => File.Move(from, to, overwrite: true));

    public virtual void Delete(string path) => InsistOnWindows(() => File.Delete(path));

    /// <summary>The length of a file, or nothing if there is none.</summary>
    /// <exception cref="UnreadableFileException"/>
    public static long? LengthOf(string path)
    {
        try
        {
            // Unlike this, File.Exists takes a file for missing when the disk fails.
            return Insist(() => new FileInfo(path).Length);
        }
        catch (FileNotFoundException)
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new UnreadableFileException(path, exception);
        }
    }

    /// <exception cref="UnreadableFileException"/>
    public byte[] Read(string path)
    {
        // Held open, the file can't be taken meanwhile.
        using (OpenToRead(path, FileShare.Read))
        {
            try
            {
                return Insist(() => ReadOnce(path));
            }
            catch (IOException exception)
            {
                throw new UnreadableFileException(path, exception);
            }
        }
    }

    /// <summary>Opens a file for reading.</summary>
    /// <param name="share">What other programs may do with it until the result is disposed of.</param>
    /// <exception cref="FileTakenException"/>
    public static SafeFileHandle OpenToRead(string path, FileShare share)
    {
        try
        {
            return Insist(() => File.OpenHandle(path, share: share));
        }
        catch (Exception exception) when (exception is UnauthorizedAccessException or IOException and not FileNotFoundException)
        {
            throw new FileTakenException(path, exception);
        }
    }

    protected virtual byte[] ReadOnce(string path) => File.ReadAllBytes(path);

    /// <summary>Asks the system itself, because <see cref="RandomAccess.FlushToDisk"/> keeps a refusal to itself.</summary>
    protected static void Force(SafeFileHandle file)
    {
        if (OperatingSystem.IsWindows())
        {
            if (!FlushFileBuffers(file))
                throw Failure();

            return;
        }

        // A Mac's disk empties its own memory only for this command, which disks of other computers may not know.
        const int fullSync = 51;

        if (!OperatingSystem.IsMacOS() || !Succeeds(() => Control(file, fullSync)))
            Succeeds(() => Synchronize(file));
    }

    /// <summary>Returns false if there is no such thing for this file or folder, and nothing to wait for.</summary>
    protected static bool Succeeds(Func<int> call)
    {
        const int interrupted = 4;

        while (call() < 0)
        {
            var error = Marshal.GetLastPInvokeError();

            if (Unable.Contains(error))
                return false;

            if (error != interrupted)
                throw Failure();
        }

        return true;
    }

    private static IOException Failure() => new(Marshal.GetLastPInvokeErrorMessage());

    /// <summary>There a virus scanner or a backup may hold a file for a moment, so that it can't be moved.</summary>
    private static void InsistOnWindows(Action step)
    {
        if (OperatingSystem.IsWindows())
            Insist(() => { step(); return true; });
        else
            step();
    }

    /// <summary>Tries again for a moment what another program or the disk itself may keep from working just now.</summary>
    private static T Insist<T>(Func<T> step)
    {
        for (var patience = 20; ; patience--)
        {
            try
            {
                return step();
            }
            catch (Exception exception) when (patience > 0 && exception is IOException and not FileNotFoundException or UnauthorizedAccessException)
            {
                Thread.Sleep(20);
            }
        }
    }

    [DllImport("libc", EntryPoint = "open", SetLastError = true)]
    private static extern int Open(string path, int flags);

    [DllImport("libc", EntryPoint = "fsync", SetLastError = true)]
    private static extern int Synchronize(SafeFileHandle file);

    [DllImport("libc", EntryPoint = "fcntl", SetLastError = true)]
    private static extern int Control(SafeFileHandle file, int command);

    [DllImport("kernel32", SetLastError = true)]
    private static extern bool FlushFileBuffers(SafeFileHandle file);
}
