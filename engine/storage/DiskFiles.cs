namespace Engine;

internal sealed class DiskFiles : IFileStore
{
    public const int LargestFile = 64 << 20;

    private const string LockFile = "Lock";

    private readonly Disk _disk;
    private readonly List<string> _findings = [];
    private ChangeLogs _changes;

    public DiskFiles(string path, Disk disk)
    {
        Folder = Path.GetFullPath(path);
        _disk = disk;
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
                    FinishChanges();
            }
        }
        catch (Exception exception) when (exception is IOException and not UnreadableFileException or UnauthorizedAccessException)
        {
            throw new IOException($"The game can't save in {Folder}: {exception.Message} Free some space, or allow writing there.", exception);
        }
    }

    public string Folder { get; }

    public string? Obstacle => _changes.Obstacle;

    public IReadOnlyList<string> Findings => _findings;

    public IEnumerable<string> Names
    {
        get
        {
            _changes.Await();
            return Directory.EnumerateFiles(Folder).Select(path => Path.GetFileName(path)).Where(IsOurs).Union(_changes.Names);
        }
    }

    public bool Exists(string name) => _changes.Names.Contains(name) || Disk.LengthOf(Locate(name)) is not null;

    public byte[]? Read(string name)
    {
        if (_changes.Read(name) is { } content)
            return content;

        if (Disk.LengthOf(Locate(name)) is not { } length)
            return null;

        if (length > LargestFile)
            throw new IOException($"{name} has {length >> 20} MB. It can't be one of ours, so it is not read.");

        return _disk.Read(Locate(name));
    }

    public void Write(FileChange change) => _changes.Write(change);

    public void Append(string name, ReadOnlySpan<byte> bytes) => File.AppendAllBytes(Release(name), bytes);

    public void Flush() => _changes.Settle();

    /// <inheritdoc cref="DataFolder.Claim"/>
    public IDisposable Claim()
    {
        foreach (var name in Names.Except(_changes.Names))
            CheckAccess(name);

        var claim = TryLock() ?? throw new FolderTakenException($"The game is already running with the saves in {Folder}. Close it first.");

        // The program that had the folder may have been killed only now.
        _changes = new ChangeLogs(Folder, _disk);
        FinishChanges();

        // No frame has to read a file because it is written for the first time.
        foreach (var name in Names)
            _changes.Learn(name);

        return claim;
    }

    public void Rename(string name, string newName) => File.Move(Release(name), Release(newName));

    public void Replace(string name, ReadOnlySpan<byte> successor, string newName)
    {
        var place = Release(name);
        _disk.WriteSurely(place + ChangeLogs.Unfinished, successor);
        File.Replace(place + ChangeLogs.Unfinished, place, Release(newName));
    }

    public void Delete(string name) => File.Delete(Release(name));

    private static bool IsOurs(string name) =>
        name != LockFile && !name.EndsWith(ChangeLogs.Unfinished, StringComparison.Ordinal) && !name.StartsWith(ChangeLogs.Prefix, StringComparison.Ordinal);

    private string Locate(string name) => Path.Combine(Folder, name);

    /// <summary>The path of a file that is about to be changed in its place.</summary>
    private string Release(string name)
    {
        _changes.Release(name);
        return Locate(name);
    }

    private void FinishChanges()
    {
        foreach (var log in _changes.FinishAll())
            _findings.Add($"The saved files are not those that the last changes were made to. They stay as they are, and the changes are kept as {log}.");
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
            Disk.OpenToRead(Locate(name), FileShare.ReadWrite | FileShare.Delete).Dispose();
        }
        catch (FileNotFoundException)
        {
            // A running game has just replaced it; the lock tells the player so.
        }
    }
}
