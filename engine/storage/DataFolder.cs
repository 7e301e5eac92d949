using System.Text;

namespace Engine;

/// <summary>
/// The folder in which the program keeps its files between runs. Files are read and written whole, inside the call. Whatever
/// happens, there is the old file or the new one: what is written survives a crash at once, and a power cut a second later.
/// </summary>
public sealed class DataFolder
{
    private readonly IFileStore _files;

    /// <summary>Written, but not yet taken by the store.</summary>
    private readonly FileChange _change = new();

    private int _openChanges;

    /// <summary>Keeps all files in memory, as long as this object is used.</summary>
    public DataFolder() => _files = new MemoryFiles();

    /// <summary>Keeps the files in a folder of the disk, and makes it if need be.</summary>
    /// <param name="disk">Does the work, for a test that wants to watch it.</param>
    /// <exception cref="UnreadableFileException">Changes that a killed program has left wait for one of its files.</exception>
    /// <exception cref="IOException">Nothing can be written there. The message says so to the player.</exception>
    public DataFolder(string path, Disk? disk = null) => _files = new DiskFiles(path, disk ?? new Disk());

    /// <summary>Where the folder is, for the player to find; nothing for one in memory.</summary>
    public string? Path => (_files as DiskFiles)?.Folder;

    /// <summary>
    /// What keeps a written file from its place, or nothing. The others go on. That one's content is safe, is read as if it were
    /// there, and gets there with a later write.
    /// </summary>
    public string? Obstacle => _files.Obstacle;

    /// <summary>What the log should tell about the folder as it was found.</summary>
    public IReadOnlyList<string> Findings => _files.Findings;

    /// <summary>Keeps other programs out of the folder until the result is disposed of or this program ends.</summary>
    /// <exception cref="FolderTakenException">Another program has it.</exception>
    /// <exception cref="UnreadableFileException">One of its files can't be opened.</exception>
    public IDisposable? Claim() => (_files as DiskFiles)?.Claim();

    /// <summary>Writes every file into another folder as well, as a program that is killed now would leave them.</summary>
    public void CopyTo(DataFolder other)
    {
        foreach (var name in _files.Names)
            other.Write(name, _files.Read(name));
    }

    public bool Exists(string name) => _change.Names.Contains(Check(name)) || _files.Exists(Check(name));

    /// <summary>The whole file, or nothing if there is none.</summary>
    /// <exception cref="UnreadableFileException">It can't be opened or read, though it may be whole.</exception>
    /// <exception cref="IOException">It is far too big.</exception>
    public byte[]? ReadBytes(string name)
    {
        var file = Check(name);
        return _change.Names.Contains(file) ? _change.Get(file).ToArray() : _files.Read(file);
    }

    /// <inheritdoc cref="ReadBytes"/>
    public string? ReadText(string name) => ReadBytes(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    /// <summary>If this fails, the next write brings the file along.</summary>
    public void Write(string name, ReadOnlySpan<byte> bytes)
    {
        _change.Set(Check(name), bytes);

        if (_openChanges == 0)
            Store();
    }

    public void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>
    /// Runs an action, and then writes all files at once that it has written. Whatever happens, they are all there or none
    /// of them. If that fails, the next write brings them along.
    /// </summary>
    public void InOneWrite(Action change)
    {
        _openChanges++;

        try
        {
            change();
        }
        finally
        {
            if (--_openChanges == 0)
                Store();
        }
    }

    /// <summary>Waits until the disk itself has all that was written. That can take many frames' time.</summary>
    public void Flush()
    {
        _files.Flush();

        if (_openChanges > 0 || _change.Names.Count == 0)
            return;

        // Refused when it was written, but the disk works again.
        Store();
        _files.Flush();
    }

    /// <summary>Adds to the end of a file, which is made if need be. Unlike a write, a failure may leave a part of the bytes.</summary>
    public void Append(string name, ReadOnlySpan<byte> bytes)
    {
        var file = Check(name);

        if (_change.Names.Contains(file))
            Write(file, [.. _change.Get(file), .. bytes]);
        else
            _files.Append(file, bytes);
    }

    /// <summary>Removes a file; one that doesn't exist is left alone.</summary>
    public void Delete(string name)
    {
        _change.Remove(Check(name));
        _files.Delete(Check(name));
    }

    /// <summary>
    /// Renames a file, so that a new one can take its place and nothing is lost. Returns the new name, or
    /// nothing if there was no file.
    /// </summary>
    /// <param name="label">One word that the new name gets, with a number.</param>
    public string? SetAside(string name, string label = "damaged")
    {
        if (!Exists(name))
            return null;

        var kept = FindName(Check(name), label, Exists);
        _files.Rename(Check(name), kept);
        return kept;
    }

    /// <summary>Puts a new file in the place of a damaged one, and returns the name that this gets. If that can't be written, nothing changes.</summary>
    public string SetAside(string name, ReadOnlySpan<byte> successor)
    {
        var kept = FindName(Check(name), "damaged", Exists);
        _files.Replace(Check(name), successor, kept);
        return kept;
    }

    /// <summary>Names may come from outside, so they must not lead out of the folder.</summary>
    internal static bool IsName(string name) => name.Length > 0 && name.IndexOfAny(['/', '\\', ':', '\0']) < 0 && name is not ("." or "..");

    /// <summary>A name that no file has yet.</summary>
    internal static string FindName(string name, string label, Func<string, bool> exists)
    {
        var number = 1;

        while (exists($"{name}.{label}-{number}"))
            number++;

        return $"{name}.{label}-{number}";
    }

    /// <summary>A slash in front is allowed.</summary>
    private static string Check(string name)
    {
        var file = name.TrimStart('/');
        return IsName(file) ? file : throw new ArgumentException($"\"{name}\" is no file name. The data folder has no folders inside.", nameof(name));
    }

    private void Store()
    {
        if (_change.Names.Count == 0)
            return;

        _files.Write(_change);
        _change.Clear();
    }
}
