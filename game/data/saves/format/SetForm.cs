/*
 * Stores a HashSet as its count followed by its entries, which go through the form of T both ways.
 */
using System.Formats.Nrbf;

namespace SaveLoadSystem;

internal sealed class SetForm<T> : CollectionForm<HashSet<T>>
{
    private readonly Form<T> _entry = (Form<T>)Of(typeof(T));

    public override void WriteObject(RecordWriter file, int id, object value)
    {
        var set = (HashSet<T>)value;
        WriteStart(file, id, set.Count);

        foreach (var entry in set)
            _entry.WriteEntry(file, entry);
    }

    protected override void Fill(HashSet<T> set, SerializationRecord[] entries)
    {
        // Add ignores an entry that is already there, so a duplicate in the file does no harm to
        // the read.
        foreach (var entry in entries)
            set.Add(ReadEntry(_entry, entry));
    }
}
