namespace SaveLoadSystem;

/// <summary>Local times are stored as universal ones, so that a journey or the end of summer time doesn't change them.</summary>
internal sealed class DateForm : Form<DateTime>
{
    private const int KindPlace = 62;

    public override DateTime Empty => default;

    public override void WriteKind(RecordWriter file) => file.Write((byte)0);

    public override void WriteKindDetail(RecordWriter file) => file.Write((byte)13);

    public override void Write(RecordWriter file, DateTime value)
    {
        var stored = value.Kind == DateTimeKind.Local ? value.ToUniversalTime() : value;
        file.Write(stored.Ticks | ((long)stored.Kind << KindPlace));
    }

    public override DateTime Read(object stored) =>
        (DateTime)stored is { Kind: DateTimeKind.Utc } universal ? universal.ToLocalTime() : (DateTime)stored;
}
