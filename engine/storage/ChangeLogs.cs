using System.Globalization;

namespace Engine;

/// <summary>
/// Brings changes of files to the disk, without waiting for it. A write only adds to a log: that is quick, and survives when
/// the program is killed. Soon after, another thread forces the log to the disk, puts the new files in their places and removes
/// the log. The next start does the same with a log that it finds. So files that change together are all new or all old, and
/// whole, even after a power cut.
/// </summary>
internal sealed class ChangeLogs(string folder, Disk disk)
{
    public const string Unfinished = ".new";

    /// <summary>A log's name ends with the number of its first change, so that a gap between two logs shows.</summary>
    public const string Prefix = "Changes-";

    /// <summary>From a write to the disk's work, so that the many saves of a fight are forced together.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromSeconds(1);

    /// <summary>Held while the disk works.</summary>
    private readonly Lock _settling = new();

    /// <summary>Guards all fields below, and is never held for long.</summary>
    private readonly Lock _writing = new();

    /// <summary>Files of which a log may have a newer content than their places.</summary>
    private readonly HashSet<string> _waiting = [];

    /// <summary>The log that is being written: the number of its first change, and how many changes and bytes it has.</summary>
    private (int First, int Count, long Length) _log = (1, 0, 0);

    private bool _isPlanned;

    /// <summary>Why the files could not be put in their places. Until that has worked, no change is taken.</summary>
    private Exception? _failure;

    public bool AreLeft => Find().Count > 0;

    public void Write(FileChange change)
    {
        lock (_writing)
        {
            Plan();

            if (_failure is not null)
                throw new IOException(_failure.Message, _failure);

            var bytes = change.ToBytes();
            disk.Write(Locate(_log.First), bytes, _log.Length);
            _log = (_log.First, _log.Count + 1, _log.Length + bytes.Length);
            _waiting.UnionWith(change.Names);
        }
    }

    /// <summary>Waits until a file, or every file, is in its place. If one can't get there, the next write says so.</summary>
    public void Await(string? name = null)
    {
        bool isWaiting;

        lock (_writing)
            isWaiting = name is null ? _waiting.Count > 0 : _waiting.Contains(name);

        if (isWaiting)
            TrySettle();
    }

    /// <summary>Puts all files in their places, and waits until the disk has them.</summary>
    public void Settle()
    {
        lock (_settling)
        {
            int next;

            lock (_writing)
            {
                _isPlanned = false;

                if (_waiting.Count == 0)
                    return;

                // What is written from here on goes into another log.
                _log = (next = _log.First + _log.Count, 0, 0);
            }

            Finish(Find().FindAll(log => log < next));

            lock (_writing)
            {
                _failure = null;

                if (_log.Count == 0)
                    _waiting.Clear();
            }
        }
    }

    /// <summary>Does what a program that was killed, or a power cut, has left undone. Comes before the first write.</summary>
    public void FinishAll()
    {
        if (Find() is not [_, ..] left)
            return;

        Finish(left);

        // The new logs have the same numbers, so none of the old ones may come back.
        disk.ForceNames(folder);
    }

    private void Finish(List<int> logs)
    {
        foreach (var log in logs)
            disk.Force(Locate(log));

        disk.ForceNames(folder);

        // A folder may come from somebody else, so a name in its logs must not lead out of it.
        foreach (var (name, content) in Read(logs).Where(static file => DataFolder.IsName(file.Key)))
        {
            var place = Path.Combine(folder, name);
            disk.WriteSurely(place + Unfinished, content.Span);
            disk.Replace(place + Unfinished, place);
        }

        disk.ForceNames(folder);

        // The oldest goes first: what a later start still finds must not take a file back.
        foreach (var log in logs)
            disk.Delete(Locate(log));
    }

    /// <summary>The last content of each file. After a change that a power cut has swallowed, none counts.</summary>
    private Dictionary<string, ReadOnlyMemory<byte>> Read(List<int> logs)
    {
        var contents = new Dictionary<string, ReadOnlyMemory<byte>>();
        var next = logs.FirstOrDefault();

        foreach (var log in logs)
        {
            if (log > next)
                break;

            next = log + FileChange.ReadAll(File.ReadAllBytes(Locate(log)), contents);
        }

        return contents;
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
                _failure = exception;
        }
    }
}
