using System.Text;

namespace Game;

/// <summary>Writes analytics events into the data folder, one JSON object a line. When the file is full, its older half goes.</summary>
public sealed class EventJournal(World world)
{
    public const string FileName = "Events.jsonl";
    public const int MostBytes = 2_000_000;

    /// <summary>Of the file; unknown before the first event and after a failure.</summary>
    private int? _length;

    private bool _hasFailed;

    /// <param name="record">A JSON object.</param>
    /// <param name="fps">A JSON list, or empty.</param>
    public void Add(string eventName, string record, string fps)
    {
        var rates = fps == "" ? "" : $",\"fps\":{fps}";
        var line = Encoding.UTF8.GetBytes(
            $"{{\"event\":{Json.Members.Write(eventName)},\"time\":{VantrelManager.CurrentTimestampInSeconds},\"record\":{record}{rates}}}\n");

        // The remote configuration supplies parts of a record, such as the version, and nothing limits their length.
        if (line.Length > MostBytes / 2)
            return;

        try
        {
            if (_length is not { } length || length + line.Length >= MostBytes)
                length = MakeRoom(line.Length);

            world.Data.Append(FileName, line);
            (_length, _hasFailed) = (length + line.Length, false);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            if (!_hasFailed)
                world.Log.Warning($"Events are not written to {FileName}: {exception.Message}");

            (_length, _hasFailed) = (null, true);
        }
    }

    /// <summary>Leaves only whole lines, and few enough of them for so many more bytes. Returns the file's length.</summary>
    private int MakeRoom(int bytes)
    {
        var all = world.Data.ReadBytes(FileName).AsSpan();
        var kept = all[..(all.LastIndexOf((byte)'\n') + 1)];

        if (kept.Length + bytes >= MostBytes)
        {
            kept = kept[Math.Max(0, kept.Length - (MostBytes / 2))..];
            kept = kept[(kept.IndexOf((byte)'\n') + 1)..];
        }

        if (kept.Length < all.Length)
            world.Data.Write(FileName, kept);

        return kept.Length;
    }
}
