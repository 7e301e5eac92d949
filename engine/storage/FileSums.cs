namespace Engine;

/// <summary>Checksums by which a log knows the files that it follows: 0 for a missing file, and none for one that can't be read.</summary>
internal sealed class FileSums(string folder, Disk disk)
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

    /// <summary>Sees to it that the file's checksum is known.</summary>
    /// <exception cref="UnreadableFileException"/>
    public void Require(string name)
    {
        if (_known.GetValueOrDefault(name) is null)
            _known[name] = MeasureSurely(name);
    }

    /// <summary>Reads the file, whatever is known of it.</summary>
    public uint? Measure(string name)
    {
        try
        {
            return MeasureSurely(name);
        }
        catch (UnreadableFileException)
        {
            return null;
        }
    }

    private uint MeasureSurely(string name)
    {
        var path = Path.Combine(folder, name);

        return Disk.LengthOf(path) switch
        {
            null => 0,
            > DiskFiles.LargestFile and var length => (uint)length,
            _ => Checksum.Of(disk.Read(path)),
        };
    }
}
