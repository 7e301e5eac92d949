using System.Globalization;

namespace Engine;

/// <summary>
/// Brings changes of files to the disk, without waiting for it. A write only adds to a log: that is quick, and survives when
/// the program is killed. Soon after, another thread forces the log to the disk, puts the new files in their places and removes
/// the log. The next start does the same with a log that it finds, unless somebody has put in other files since. So files that
/// change together are all new or all old, and whole, even after a power cut.
/// </summary>
internal sealed class ChangeLogs(string folder, Disk disk)
{
    public const string Unfinished = ".new";

    /// <summary>A log's name ends with the number of its first change.</summary>
    public const string Prefix = "Changes-";

    /// <summary>From a write to the disk's work, so that the many saves of a fight are forced together.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromSeconds(1);

    /// <summary>Held while the disk works.</summary>
    private readonly Lock _settling = new();

    /// <summary>Logs whose files are on their way, the oldest first. Only who settles uses them.</summary>
    private readonly List<int> _closed = [];

    /// <summary>Guards all fields below, and is never held for long.</summary>
    private readonly Lock _writing = new();

    /// <summary>Files that a log speaks of.</summary>
    private readonly HashSet<string> _waiting = [];

    /// <summary>Of what the files held when the current log began.</summary>
    private readonly FileSums _before = new(folder, disk);

    /// <summary>Those that the next change has to tell.</summary>
    private readonly Dictionary<string, uint?> _followed = [];

    /// <summary>The last contents of the files in closed logs, until they are in their places.</summary>
    private readonly FileChange _moving = new();

    /// <summary>The last contents of the files in the log that is being written.</summary>
    private readonly FileChange _written = new();

    /// <summary>That log: the number of its first change, and how many changes and bytes it has.</summary>
    private (int First, int Count, long Length) _log = (1, 0, 0);

    private bool _isPlanned;

    /// <summary>The disk has not taken a log. Until it has, no change is taken.</summary>
    private bool _isRefused;

    public bool AreLeft => Find().Count > 0;

    /// <inheritdoc cref="DataFolder.Obstacle"/>
    public string? Obstacle { get; private set; }

    /// <summary>Files that may not be in their places yet.</summary>
    public IReadOnlyList<string> Names
    {
        get
        {
            lock (_writing)
                return [.. _written.Names.Union(_moving.Names)];
        }
    }

    public void Write(FileChange change)
    {
        lock (_writing)
        {
            Plan();

            if (_isRefused)
                throw new IOException(Obstacle);

            _followed.Clear();
            Follow(change.Names);

            // A power cut may swallow the log before this one.
            if (_log.Count == 0)
                Follow(_moving.Names);

            var bytes = change.ToBytes(_followed);
            disk.Write(Locate(_log.First), bytes, _log.Length);
            _log = (_log.First, _log.Count + 1, _log.Length + bytes.Length);
            _written.Add(change);
            _waiting.UnionWith(change.Names);
        }
    }

    /// <summary>The content of one of <see cref="Names"/>; nothing for any other file.</summary>
    public byte[]? Read(string name)
    {
        lock (_writing)
            return _written.Find(name) ?? _moving.Find(name);
    }

    /// <summary>Waits until a file, or every file, is in its place if it can get there. If the disk fails, the next write says so.</summary>
    public void Await(string? name = null)
    {
        bool isWaiting;

        lock (_writing)
            isWaiting = name is null ? _waiting.Count > 0 : _waiting.Contains(name);

        if (isWaiting)
            TrySettle();
    }

    /// <summary>Looks at a file now, so that its first write needn't.</summary>
    public void Learn(string name)
    {
        lock (_writing)
            _ = _before[name];
    }

    /// <summary>Waits until no log speaks of a file, which is then changed in its place.</summary>
    public void Release(string name)
    {
        Await(name);

        lock (_writing)
        {
            if (!_moving.Names.Contains(name))
                _before.Forget(name);
        }
    }

    /// <summary>Puts all files in their places, and waits until the disk has them. Those that can't be replaced stay in a log.</summary>
    /// <exception cref="IOException">The disk fails.</exception>
    public void Settle()
    {
        lock (_settling)
        {
            var isRepeated = _closed.Count > 0;

            lock (_writing)
            {
                _isPlanned = false;

                if (_log.Count > 0)
                    Close();
            }

            if (_closed.Count == 0)
                return;

            // Of what a disk has refused once, the system may have dropped a part. Forcing it again would only seem to work.
            if (isRepeated)
                WriteAnew();
            else
                disk.Force(Locate(_closed[0]));

            disk.ForceNames(folder);
            var obstacles = PutInPlaces();
            disk.ForceNames(folder);

            lock (_writing)
                _moving.KeepOnly(obstacles.Keys);

            if (obstacles.Count > 0)
                WriteAnew();
            else
                RemoveClosed(from: 0);

            lock (_writing)
            {
                (_isRefused, Obstacle) = (false, obstacles.Values.FirstOrDefault());

                if (_log.Count == 0)
                    _waiting.IntersectWith(obstacles.Keys);
            }
        }
    }

    /// <summary>Does what a program that was killed, or a power cut, has left undone. Comes before the first write.</summary>
    /// <returns>The new names of logs that don't fit the files that are there.</returns>
    /// <exception cref="UnreadableFileException">A log waits until all files that it names can be read.</exception>
    public List<string> FinishAll()
    {
        var (left, unused) = (Find(), new List<string>());
        _log = (left.FirstOrDefault(1), 0, 0);

        foreach (var log in left)
        {
            var (contents, followed) = (new Dictionary<string, ReadOnlyMemory<byte>>(), new Dictionary<string, uint>());
            var count = FileChange.ReadAll(disk.Read(Locate(log)), contents, followed);

            // A file that can't be read may be one that the log doesn't fit.
            foreach (var name in contents.Keys.Union(followed.Keys))
                _before.Require(name);

            // Older versions told only by the number what a log follows.
            if (count > 0 && !(followed.Count > 0 ? followed.All(Fits) : log <= _log.First))
            {
                unused.Add(SetAside(log));
                continue;
            }

            foreach (var (name, content) in contents)
                _written.Set(name, content.Span);

            _log = (log, Math.Max(count, 1), 0);
            Settle();

            // The log's own content is there if the last program was stopped on the way. Nobody puts in an empty file to keep it.
            bool Fits(KeyValuePair<string, uint> file) =>
                _before[file.Key] is { } sum
                && (sum == file.Value || (contents.TryGetValue(file.Key, out var own) && (FileSums.IsOfNothing(sum) || sum == Checksum.Of(own.Span))));
        }

        return unused;
    }

    private void Follow(IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            if (!_written.Names.Contains(name))
                _followed[name] = _before[name];
        }
    }

    /// <summary>Lets the next write begin another log.</summary>
    private void Close()
    {
        foreach (var name in _written.Names)
            _before[name] = Checksum.Of(_written.Get(name));

        _moving.Add(_written);
        _written.Clear();
        _closed.Add(_log.First);
        _log = (_log.First + _log.Count, 0, 0);
    }

    /// <summary>Leaves one log, with just the files that are still on their way.</summary>
    private void WriteAnew()
    {
        var log = Locate(_closed[0]);
        disk.WriteSurely(log + Unfinished, _moving.ToBytes(_moving.Names.ToDictionary(name => name, _before.Measure)));
        disk.Replace(log + Unfinished, log);
        disk.ForceNames(folder);
        RemoveClosed(from: 1);
    }

    /// <returns>The files that can't be replaced, and why.</returns>
    private Dictionary<string, string> PutInPlaces()
    {
        var obstacles = new Dictionary<string, string>();

        foreach (var name in _moving.Names)
        {
            try
            {
                var place = Path.Combine(folder, name);
                disk.WriteSurely(place + Unfinished, _moving.Get(name));
                disk.Replace(place + Unfinished, place);
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                obstacles[name] = $"{name} can't be replaced: {exception.Message}";
            }
        }

        return obstacles;
    }

    /// <summary>The oldest goes first: what a later start still finds must not take a file back.</summary>
    private void RemoveClosed(int from)
    {
        while (_closed.Count > from)
        {
            disk.Delete(Locate(_closed[from]));
            _closed.RemoveAt(from);
        }
    }

    private string SetAside(int log)
    {
        var name = Path.GetFileName(Locate(log));
        var kept = DataFolder.FindName(name, "unused", other => File.Exists(Path.Combine(folder, other)));
        disk.Replace(Locate(log), Path.Combine(folder, kept));
        return kept;
    }

    private List<int> Find()
    {
        var logs = new List<int>();

        foreach (var path in Directory.EnumerateFiles(folder, $"{Prefix}*"))
        {
            if (int.TryParse(Path.GetFileName(path.AsSpan())[Prefix.Length..], NumberStyles.None, CultureInfo.InvariantCulture, out var number))
                logs.Add(number);
        }

        logs.Sort();
        return logs;
    }

    private string Locate(int log) => Path.Combine(folder, string.Create(CultureInfo.InvariantCulture, $"{Prefix}{log}"));

    private void Plan()
    {
        if (_isPlanned)
            return;

        _isPlanned = true;
        Task.Delay(Rest).ContinueWith(_ => TrySettle(), TaskScheduler.Default);
    }

    private void TrySettle()
    {
        try
        {
            Settle();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            lock (_writing)
                (_isRefused, Obstacle) = (true, exception.Message);
        }
    }
}
