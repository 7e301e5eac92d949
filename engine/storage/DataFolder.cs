using System.Text;

namespace Engine;

/// <summary>
/// The folder in which the program keeps its files between runs. Files are read and written whole, inside the call. A
/// write replaces the old file in one go: whatever happens, there is the old one or the new one.
/// </summary>
public sealed class DataFolder
{
    private readonly IFileStore _files;

    /// <summary>Keeps all files in memory, as long as this object is used.</summary>
    public DataFolder() => _files = new MemoryFiles();

    /// <summary>Keeps the files in a folder of the disk, and makes it if need be.</summary>
    /// <exception cref="IOException">Nothing can be written there. The message says so to the player.</exception>
    public DataFolder(string path) => _files = new DiskFiles(path);

    /// <summary>Where the folder is, for the player to find; nothing for one in memory.</summary>
    public string? Path => (_files as DiskFiles)?.Folder;

    /// <summary>Keeps other programs out of the folder until the result is disposed of or this program ends.</summary>
    /// <exception cref="IOException">Another program has it, or one of its files may not be read. The message says so to the player.</exception>
    public IDisposable? Claim() => (_files as DiskFiles)?.Claim();

    /// <summary>Writes every file into another folder as well.</summary>
    public void CopyTo(DataFolder other)
    {
        foreach (var name in _files.Names)
            other.Write(name, ReadBytes(name));
    }

    public bool Exists(string name) => _files.Exists(Check(name));

    /// <summary>The whole file, or nothing if there is none.</summary>
    /// <exception cref="IOException">It can't be read, or is far too big.</exception>
    public byte[]? ReadBytes(string name) => _files.Read(Check(name));

    /// <inheritdoc cref="ReadBytes"/>
    public string? ReadText(string name) => ReadBytes(name) is { } bytes ? Encoding.UTF8.GetString(bytes) : null;

    public void Write(string name, ReadOnlySpan<byte> bytes) => _files.Write(Check(name), bytes);

    public void Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    /// <summary>Like <see cref="Write(string, ReadOnlySpan{byte})"/>, and even a power cut leaves the old file or the new one. The waiting for the disk is done on another thread.</summary>
    public void WriteSurely(string name, ReadOnlySpan<byte> bytes) => _files.WriteSurely(Check(name), bytes);

    /// <summary>Waits until the disk itself has all that was written. That can take many frames' time.</summary>
    public void Flush() => _files.Flush();

    /// <summary>Adds to the end of a file, which is made if need be. Unlike a write, a failure may leave a part of the bytes.</summary>
    public void Append(string name, ReadOnlySpan<byte> bytes) => _files.Append(Check(name), bytes);

    /// <summary>Removes a file; one that doesn't exist is left alone.</summary>
    public void Delete(string name) => _files.Delete(Check(name));

    /// <summary>
    /// Renames a file, so that a new one can take its place and nothing is lost. Returns the new name, or
    /// nothing if there was no file.
    /// </summary>
    /// <param name="label">One word that the new name gets, with a number.</param>
    public string? SetAside(string name, string label = "damaged")
    {
        if (!Exists(name))
            return null;

        var number = 1;

        while (Exists($"{name}.{label}-{number}"))
            number++;

        _files.Rename(Check(name), $"{Check(name)}.{label}-{number}");
        return $"{name}.{label}-{number}";
    }

    /// <summary>Like <see cref="SetAside(string, string)"/>, and puts the new file in its place. If that can't be written, nothing changes.</summary>
    public string? SetAside(string name, ReadOnlySpan<byte> successor)
    {
        var next = $"{Check(name)}.next";
        _files.Write(next, successor);

        var kept = SetAside(name);
        _files.Rename(next, Check(name));
        return kept;
    }

    /// <summary>Names may come from outside, so they must not lead out of the folder. A slash in front is allowed.</summary>
    private static string Check(string name)
    {
        var file = name.TrimStart('/');

        if (file.Length == 0 || file.IndexOfAny(['/', '\\', ':', '\0']) >= 0 || file is "." or "..")
            throw new ArgumentException($"\"{name}\" is no file name. The data folder has no folders inside.", nameof(name));

        return file;
    }
}
