/*
 * Stores lists, sets and dictionaries as arrays, and builds them again from the records of a save
 * file. The base class handles the reference, the length check and the unwrapping of entries,
 * while each subclass writes its array in WriteObject and reads it in Fill. What a single entry
 * looks like is left to the form of its type, which Form.Of supplies, so collections can be
 * nested.
 */
using System.Formats.Nrbf;
using System.Runtime.InteropServices;
using System.Runtime.Serialization;

namespace SaveLoadSystem;

/// <summary>A collection is stored as an array of objects.</summary>
internal abstract class CollectionForm<T> : Form<T> where T : class, new()
{
    // No list of the game comes near this. A damaged file may claim any length.
    private const int LongestArray = 1 << 20;

    public override T Empty => new();

    public override void WriteKind(RecordWriter file) => file.Write((byte)5);

    /// <summary>
    /// A null collection is stored as an empty one.
    /// </summary>
    public override void Write(RecordWriter file, T value) => file.WriteReference(value ?? Empty, this);

    public override T Read(object stored)
    {
        var array = (SZArrayRecord<SerializationRecord>)stored;

        if (array.Length > LongestArray)
            throw new SerializationException($"A list claims to have {array.Length} entries.");

        var collection = new T();
        // Nulls aren't allowed, so an array that holds one throws here instead of passing it to an
        // entry's form.
        Fill(collection, array.GetArray(allowNulls: false)!);
        return collection;
    }

    /// <summary>
    /// The length has to match the number of entries written after it, or the reader takes what
    /// follows for part of the array.
    /// </summary>
    protected static void WriteStart(RecordWriter file, int id, int length)
    {
        file.Write(Mark.Array);
        file.Write(id);
        file.Write(length);
    }

    /// <summary>
    /// Numbers and texts come wrapped in a record of their own and are handed on as bare values;
    /// anything else goes to its form as a record.
    /// </summary>
    protected static TEntry ReadEntry<TEntry>(Form<TEntry> form, SerializationRecord entry) =>
        form.Read(entry is PrimitiveTypeRecord simple ? simple.Value : entry);

    protected abstract void Fill(T collection, SerializationRecord[] entries);
}

internal sealed class ListForm<T> : CollectionForm<List<T>>
{
    private readonly Form<T> _entry = (Form<T>)Of(typeof(T));

    public override void WriteObject(RecordWriter file, int id, object value)
    {
        // The span looks straight into the list's storage, so nothing may add or remove entries
        // until the loop ends.
        var list = CollectionsMarshal.AsSpan((List<T>)value);
        WriteStart(file, id, list.Length);

        foreach (var entry in list)
            _entry.WriteEntry(file, entry);
    }

    public override void Repair(List<T> list)
    {
        // Nulls go first, because the entry's form is then called on whatever is left.
        list.RemoveAll(entry => entry is null);
        list.ForEach(_entry.Repair);
    }

    protected override void Fill(List<T> list, SerializationRecord[] entries)
    {
        foreach (var entry in entries)
            list.Add(ReadEntry(_entry, entry));
    }
}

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
        foreach (var entry in entries)
            set.Add(ReadEntry(_entry, entry));
    }
}

/// <summary>The array holds each key followed by its value.</summary>
internal sealed class MapForm<TKey, TValue> : CollectionForm<Dictionary<TKey, TValue>> where TKey : notnull
{
    private readonly Form<TKey> _key = (Form<TKey>)Of(typeof(TKey));
    private readonly Form<TValue> _value = (Form<TValue>)Of(typeof(TValue));

    public override void WriteObject(RecordWriter file, int id, object value)
    {
        var map = (Dictionary<TKey, TValue>)value;
        // Counts keys and values apart: 3 pairs make an array of 6.
        WriteStart(file, id, map.Count * 2);

        foreach (var (key, content) in map)
        {
            _key.WriteEntry(file, key);
            _value.WriteEntry(file, content);
        }
    }

    public override void Repair(Dictionary<TKey, TValue> map)
    {
        foreach (var (key, value) in map)
        {
            if (value is null)
                map.Remove(key);
            else
                _value.Repair(value);
        }
    }

    protected override void Fill(Dictionary<TKey, TValue> map, SerializationRecord[] entries)
    {
        // A last key without a value is dropped, so 5 entries give 2 pairs. If a key comes twice,
        // its later value wins.
        for (var i = 0; i + 1 < entries.Length; i += 2)
            map[ReadEntry(_key, entries[i])] = ReadEntry(_value, entries[i + 1]);
    }
}
