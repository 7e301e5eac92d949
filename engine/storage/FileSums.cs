namespace Engine;

/// <summary>Checksums by which a log knows the files that it follows: 0 for a missing file, and none for one that can't be read.</summary>
internal sealed class FileSums(string folder)
{
    private readonly Dictionary<string, uint?> _known = [];

    /// <summary>Reads the file if need be, but only once.</summary>
    public uint? this[string name]
    {
        get => _known.TryGetValue(name, out var sum) ? sum : _known[name] = Measure(name);
        set => _known[name] = value;
    }

    /// <summary>Whether a file with this checksum is missing or empty.</summary>
    public static bool IsOfNothing(uint sum) => sum == 0 || sum == Checksum.Of([]);

    public void Forget(string name) => _known.Remove(name);

    /// <summary>Reads the file, whatever is known of it.</summary>
    public uint? Measure(string name)
    {
        var file = new FileInfo(Path.Combine(folder, name));

        try
        {
            return !file.Exists ? 0 : file.Length > DiskFiles.LargestFile ? (uint)file.Length : Checksum.Of(Disk.Read(file.FullName));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }
}
