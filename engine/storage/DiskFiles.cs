namespace Engine;

internal sealed class DiskFiles : IFileStore
{
    private const int LargestFile = 64 << 20;
    private const string LockFile = "Lock";

    private readonly ChangeLogs _changes;

    public DiskFiles(string path, Disk disk)
    {
        Folder = Path.GetFullPath(path);
        _changes = new ChangeLogs(Folder, disk);

        try
        {
            Directory.CreateDirectory(Folder);

            // Each process tries with a file of its own, as several may open a folder together.
            using var test = new FileStream(Locate($"write-test-{Environment.ProcessId}"), FileMode.Create, FileAccess.Write, FileShare.None, 0, FileOptions.DeleteOnClose);
            test.Write("This file can go."u8);

            // A program that is running with the folder sees to its changes itself.
            if (_changes.AreLeft && TryLock() is { } claim)
            {
                using (claim)
                    _changes.FinishAll();
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new IOException($"The game can't save in {Folder}: {exception.Message} Free some space, or allow writing there.", exception);
        }
    }

    public string Folder { get; }

    public IEnumerable<string> Names
    {
        get
        {
            _changes.Await();
            return new DirectoryInfo(Folder).EnumerateFiles().Select(file => file.Name).Where(IsOurs);
        }
    }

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

    public void Write(FileChange change) => _changes.Write(change);

    public void Append(string name, ReadOnlySpan<byte> bytes) => File.AppendAllBytes(Locate(name), bytes);

    public void Flush() => _changes.Settle();

    /// <inheritdoc cref="DataFolder.Claim"/>
    public IDisposable Claim()
    {
        foreach (var name in Names)
            CheckAccess(name);

        var claim = TryLock() ?? throw new FolderTakenException($"The game is already running with the saves in {Folder}. Close it first.");

        // The program that had the folder may have been killed only now.
        _changes.FinishAll();
        return claim;
    }

    public void Rename(string name, string newName) => File.Move(Locate(name), Locate(newName));

    public void Replace(string name, string successor, string newName) => File.Replace(Locate(successor), Locate(name), Locate(newName));

    public void Delete(string name) => File.Delete(Locate(name));

    private static bool IsOurs(string name) =>
        name != LockFile && !name.EndsWith(ChangeLogs.Unfinished, StringComparison.Ordinal) && !name.StartsWith(ChangeLogs.Prefix, StringComparison.Ordinal);

    /// <summary>The file's path, once all that was written to it is there.</summary>
    private string Locate(string name)
    {
        _changes.Await(name);
        return Path.Combine(Folder, name);
    }

    /// <summary>Returns nothing if another program has the folder. The system lets go of it when this process ends, however it ends.</summary>
    private IDisposable? TryLock()
    {
        try
        {
            return File.OpenHandle(Locate(LockFile), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException)
        {
            return null;
        }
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
}
