namespace Engine;

internal sealed class DiskFiles : IFileStore
{
    private const string Unfinished = ".new";
    private const int LargestFile = 64 << 20;
    private const string LockFile = "Lock";

    /// <summary>Written since the last flush, and perhaps only in the system's memory so far.</summary>
    private readonly HashSet<string> _unforced = [];

    /// <summary>The last write of each file that is forced to the disk, which ends on another thread.</summary>
    private readonly Dictionary<string, Task> _sureWrites = [];

    public DiskFiles(string path)
    {
        Folder = Path.GetFullPath(path);

        try
        {
            Directory.CreateDirectory(Folder);

            // Each process tries with a file of its own, as several may open a folder together.
            using var test = new FileStream(Locate($"write-test-{Environment.ProcessId}"), FileMode.Create, FileAccess.Write, FileShare.None, 0, FileOptions.DeleteOnClose);
            test.Write("This file can go."u8);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"The game can't save in {Folder}: {exception.Message} Free some space, or allow writing there.", exception);
        }
    }

    public string Folder { get; }

    public IEnumerable<string> Names => new DirectoryInfo(Folder).EnumerateFiles().Select(file => file.Name)
        .Where(name => name != LockFile && !name.EndsWith(Unfinished, StringComparison.Ordinal));

    public bool Exists(string name) => File.Exists(Locate(name));

    public byte[]? Read(string name)
    {
        var file = new FileInfo(Locate(name));

        if (!file.Exists)
            return null;

        if (file.Length > LargestFile)
            throw new IOException($"{name} has {file.Length >> 20} MB. It can't be one of ours, so it is not read.");

        return File.ReadAllBytes(file.FullName);
    }

    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        var file = Locate(name);
        File.WriteAllBytes(file + Unfinished, bytes);
        Replace(file + Unfinished, file);
        _unforced.Add(name);
    }

    public void WriteSurely(string name, ReadOnlySpan<byte> bytes)
    {
        if (_sureWrites.Remove(name, out var before))
            before.GetAwaiter().GetResult();

        var file = Locate(name);
        File.WriteAllBytes(file + Unfinished, bytes);

        // The old file stays in place until the disk has the new one.
        _sureWrites[name] = Task.Run(() =>
        {
            Force(file + Unfinished);
            Replace(file + Unfinished, file);
        });
    }

    public void Append(string name, ReadOnlySpan<byte> bytes) => File.AppendAllBytes(Locate(name), bytes);

    public void Flush()
    {
        foreach (var path in _unforced.Union(_sureWrites.Keys).Select(Locate).Where(File.Exists))
            Force(path);

        _unforced.Clear();
    }

    /// <inheritdoc cref="DataFolder.Claim"/>
    public IDisposable Claim()
    {
        foreach (var name in Names)
            CheckAccess(name);

        try
        {
            // The system lets go of the file when the process ends, however it ends.
            return File.OpenHandle(Locate(LockFile), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException exception)
        {
            throw new IOException($"The game is already running with the saves in {Folder}. Close it first.", exception);
        }
    }

    public void Rename(string name, string newName) => File.Move(Locate(name), Locate(newName));

    public void Delete(string name) => File.Delete(Locate(name));

    /// <summary>The file's path. Waits for a forced write of it to end; a failure of that write is thrown by the next one.</summary>
    private string Locate(string name)
    {
        if (_sureWrites.TryGetValue(name, out var write))
            Task.WaitAny(write);

        return Path.Combine(Folder, name);
    }

    private void CheckAccess(string name)
    {
        try
        {
            File.OpenHandle(Locate(name), share: FileShare.ReadWrite | FileShare.Delete).Dispose();
        }
        catch (UnauthorizedAccessException exception)
        {
            throw new IOException($"The game may not read {Locate(name)}. Allow that, and start it again.", exception);
        }
        catch (FileNotFoundException)
        {
            // A running game has just replaced it; the lock tells the player so.
        }
    }

    private static void Force(string path)
    {
        using var file = File.OpenHandle(path, FileMode.Open, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        RandomAccess.FlushToDisk(file);
    }

    private static void Replace(string from, string to)
    {
        for (var patience = 5; ; patience--)
        {
            try
            {
                File.Move(from, to, overwrite: true);
                return;
            }
            catch (Exception exception) when (patience > 0 && OperatingSystem.IsWindows() && exception is IOException or UnauthorizedAccessException)
            {
                // A virus scanner or a backup holds the old file for a moment.
                Thread.Sleep(5);
            }
        }
    }
}
