using Engine;

namespace Tests.Storage;

/// <summary>
/// A disk that notes after each step, and in the middle of each write, what would be left in its folder: by a program that is
/// killed, and by a power cut, which empties all that was not forced.
/// </summary>
internal sealed class BrittleDisk : Disk
{
    private readonly Lock _steps = new();
    private readonly HashSet<string> _noted = [];
    private readonly Dictionary<string, Content> _names = [];
    private Dictionary<string, Content> _forcedNames = [];

    /// <summary>All that may be found, as files by their names. Each possibility stands here once.</summary>
    public List<Dictionary<string, byte[]>> Remains { get; } = [];

    /// <summary>Off, it only works.</summary>
    public bool IsWatched { get; set; }

    /// <summary>Refuses all changes.</summary>
    public bool IsFull { get; set; }

    /// <summary>
    /// Which wait for the disk fails, counted from 1. As systems do, it drops what it was to keep, and doesn't complain a second time.
    /// </summary>
    public int Refusal { get; set; }

    /// <summary>How many more times each file can't be read.</summary>
    public Dictionary<string, int> ReadFailures { get; } = [];

    /// <summary>What a power cut leaves now.</summary>
    public Dictionary<string, byte[]> Kept => _forcedNames.ToDictionary(file => file.Key, file => file.Value.Forced);

    /// <summary>Puts files into a new folder, as a computer finds them that starts again.</summary>
    public DataFolder Restore(Dictionary<string, byte[]> files, string folder)
    {
        Directory.CreateDirectory(folder);

        foreach (var (name, content) in files)
        {
            File.WriteAllBytes(Path.Combine(folder, name), content);
            _names[name] = new Content { Written = content, Forced = content };
        }

        _forcedNames = new(_names);
        return new DataFolder(folder, this);
    }

    public override void Write(string path, ReadOnlySpan<byte> bytes, long start)
    {
        if (IsFull)
            throw new IOException("No space left on device");

        base.Write(path, bytes, start);

        lock (_steps)
        {
            var file = _names.TryGetValue(Path.GetFileName(path), out var known) ? known : _names[Path.GetFileName(path)] = new Content();
            var before = file.Written[..(int)start];
            file.Written = [.. before, .. bytes[..(bytes.Length / 2)]];
            Note();
            file.Written = [.. before, .. bytes];
            Note();
        }
    }

    public override void WriteSurely(string path, ReadOnlySpan<byte> bytes)
    {
        File.WriteAllBytes(path, bytes);

        lock (_steps)
        {
            var file = _names[Path.GetFileName(path)] = new Content { Written = bytes[..(bytes.Length / 2)].ToArray() };
            Note();
            file.Written = bytes.ToArray();
            Force(file);
        }
    }

    public override void Force(string path)
    {
        lock (_steps)
            Force(_names[Path.GetFileName(path)]);
    }

    public override void ForceNames(string folder)
    {
        lock (_steps)
        {
            CountWait();
            _forcedNames = new(_names);
            Note();
        }
    }

    public override void Replace(string from, string to)
    {
        base.Replace(from, to);

        lock (_steps)
        {
            _names.Remove(Path.GetFileName(from), out var file);
            _names[Path.GetFileName(to)] = file!;
            Note();
        }
    }

    public override void Delete(string path)
    {
        base.Delete(path);

        lock (_steps)
        {
            _names.Remove(Path.GetFileName(path));
            Note();
        }
    }

    protected override byte[] ReadOnce(string path)
    {
        var name = Path.GetFileName(path);
        var failures = ReadFailures.GetValueOrDefault(name);

        if (failures == 0)
            return base.ReadOnce(path);

        ReadFailures[name] = failures - 1;
        throw new IOException("Input/output error");
    }

    private void Force(Content file)
    {
        file.IsDropped |= Refusal == 1;
        CountWait();

        if (!file.IsDropped)
            file.Forced = file.Written;

        Note();
    }

    private void CountWait()
    {
        if (Refusal-- == 1)
            throw new IOException("Input/output error");
    }

    private void Note()
    {
        Note(_names, file => file.Written);

        // New names and removals may or may not have reached the disk by themselves.
        Note(_names, file => file.Forced);
        Note(_forcedNames, file => file.Forced);
        Note(_names.Concat(_forcedNames).DistinctBy(file => file.Key), file => file.Forced);
    }

    private void Note(IEnumerable<KeyValuePair<string, Content>> names, Func<Content, byte[]> choose)
    {
        if (IsWatched && _noted.Add(string.Join(' ', names.Select(file => $"{file.Key} {Checksum.Of(choose(file.Value))}").Order())))
            Remains.Add(names.ToDictionary(file => file.Key, file => choose(file.Value)));
    }

    private sealed class Content
    {
        public byte[] Written { get; set; } = [];

        public byte[] Forced { get; set; } = [];

        public bool IsDropped { get; set; }
    }
}
