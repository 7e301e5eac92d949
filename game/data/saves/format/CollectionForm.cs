/*
 * Gives collections their common way into and out of a save file. Write stores a reference, and
 * the array behind it comes from the subclass's WriteObject, which begins with WriteStart. Read
 * checks the claimed length, then lets the subclass's Fill take up the entries.
 */
using System.Formats.Nrbf;
using System.Runtime.Serialization;

namespace SaveLoadSystem;

/// <summary>A collection is stored as an array of objects.</summary>
internal abstract class CollectionForm<T> : Form<T> where T : class, new()
{
    // No list of the game comes near this. A damaged file may claim any length.
    private const int LongestArray = 1 << 20;

    public override T Empty => new();

    public override void WriteKind(RecordWriter file) => file.Write((byte)5);

    public override void Write(RecordWriter file, T value) => file.WriteReference(value ?? Empty, this);

    public override T Read(object stored)
    {
        var array = (SZArrayRecord<SerializationRecord>)stored;

        // Has to be checked before GetArray, which makes an array of the claimed length. 1 << 20
        // allows 1,048,576 entries.
        if (array.Length > LongestArray)
            throw new SerializationException($"A list claims to have {array.Length} entries.");

        var collection = new T();
        Fill(collection, array.GetArray(allowNulls: false)!);
        return collection;
    }

    protected static void WriteStart(RecordWriter file, int id, int length)
    {
        file.Write(Mark.Array);
        file.Write(id);
        file.Write(length);
    }

    protected static TEntry ReadEntry<TEntry>(Form<TEntry> form, SerializationRecord entry) =>
        form.Read(entry is PrimitiveTypeRecord simple ? simple.Value : entry);

    protected abstract void Fill(T collection, SerializationRecord[] entries);
}
