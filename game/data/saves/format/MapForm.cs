/*
 * Stores a dictionary as one flat array in which keys and values alternate, each written and read
 * by the form of its own type.
 */
using System.Formats.Nrbf;

namespace SaveLoadSystem;

/// <summary>The array holds each key followed by its value.</summary>
internal sealed class MapForm<TKey, TValue> : CollectionForm<Dictionary<TKey, TValue>> where TKey : notnull
{
    private readonly Form<TKey> _key = (Form<TKey>)Of(typeof(TKey));
    private readonly Form<TValue> _value = (Form<TValue>)Of(typeof(TValue));

    public override void WriteObject(RecordWriter file, int id, object value)
    {
        var map = (Dictionary<TKey, TValue>)value;
        // Two entries for each pair, to match the loop below.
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
        // Steps by pairs and ignores an odd entry at the end; a repeated key keeps its last value.
        for (var i = 0; i + 1 < entries.Length; i += 2)
            map[ReadEntry(_key, entries[i])] = ReadEntry(_value, entries[i + 1]);
    }
}
