/*
 * Writes a list as its length followed by its entries, and reads it back in the same order,
 * leaving each entry to the form of its type.
 */
using System.Formats.Nrbf;
using System.Runtime.InteropServices;

namespace SaveLoadSystem;

internal sealed class ListForm<T> : CollectionForm<List<T>>
{
    private readonly Form<T> _entry = (Form<T>)Of(typeof(T));

    public override void WriteObject(RecordWriter file, int id, object value)
    {
        var list = CollectionsMarshal.AsSpan((List<T>)value);
        WriteStart(file, id, list.Length);

        foreach (var entry in list)
            _entry.WriteEntry(file, entry);
    }

    public override void Repair(List<T> list)
    {
        // Has to come before the repair of the entries, which would otherwise be handed nulls.
        list.RemoveAll(entry => entry is null);
        list.ForEach(_entry.Repair);
    }

    protected override void Fill(List<T> list, SerializationRecord[] entries)
    {
        foreach (var entry in entries)
            list.Add(ReadEntry(_entry, entry));
    }
}
