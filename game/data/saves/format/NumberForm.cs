/*
 * Stores a plain number bare as a field, where the class description tells its kind, but with its
 * kind before it as an entry of a collection.
 */
namespace SaveLoadSystem;

internal sealed class NumberForm<T>(byte kind) : Form<T> where T : unmanaged
{
    public override T Empty => default;

    public override void WriteKind(RecordWriter file) => file.Write((byte)0);

    public override void WriteKindDetail(RecordWriter file) => file.Write(kind);

    public override void Write(RecordWriter file, T value) => file.Write(value);

    public override void WriteEntry(RecordWriter file, T value)
    {
        file.Write(Mark.Number);
        file.Write(kind);
        file.Write(value);
    }

    /// <summary>
    /// Unboxing needs the exact type: a stored int read as a uint throws.
    /// </summary>
    public override T Read(object stored) => (T)stored;
}
