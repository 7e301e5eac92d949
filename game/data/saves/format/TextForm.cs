/*
 * Writes strings as text records within their owner instead of queueing them; a null goes out as
 * Empty.
 */
namespace SaveLoadSystem;

internal sealed class TextForm : Form<string>
{
    public override string Empty => "";

    public override void WriteKind(RecordWriter file) => file.Write((byte)1);

    public override void Write(RecordWriter file, string value) => file.WriteText(value ?? "");

    public override string Read(object stored) => (string)stored;
}
