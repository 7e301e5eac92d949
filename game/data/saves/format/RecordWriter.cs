using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;

namespace SaveLoadSystem;

/// <summary>What comes next in an MS-NRBF stream.</summary>
internal enum Mark : byte
{
    Header = 0,
    KnownClass = 1,
    Class = 5,
    Text = 6,
    Number = 8,
    Reference = 9,
    End = 11,
    Library = 12,
    Array = 16,
}

/// <summary>
/// Writes a record, and all that it refers to, as an MS-NRBF stream. The next stream uses the same buffer, so that
/// writing leaves no garbage.
/// </summary>
internal sealed class RecordWriter
{
    public const int Library = 1;

    // A record only refers to those that it owns. They follow after it, in the order of the references.
    private readonly Queue<(int Id, object Value, Form Form)> _waiting = new();
    private readonly Dictionary<Form, int> _described = [];
    private byte[] _buffer = new byte[64 << 10];
    private int _length;
    private int _lastId;

    public ReadOnlySpan<byte> WriteAll(object root)
    {
        (_length, _lastId) = (0, Library);
        _described.Clear();
        _waiting.Clear();

        Write(Mark.Header);
        Write(Library + 1);
        Write(-1);
        Write(1);
        Write(0);

        Write(Mark.Library);
        Write(Library);
        Write(Seal.Blank);

        _waiting.Enqueue((++_lastId, root, Form.Of(root.GetType())));

        while (_waiting.TryDequeue(out var next))
            next.Form.WriteObject(this, next.Id, next.Value);

        Write(Mark.End);
        Seal.Close(_buffer.AsSpan(0, _length));
        return _buffer.AsSpan(0, _length);
    }

    public void Write<T>(T value) where T : unmanaged
    {
        MemoryMarshal.Write(Reserve(Unsafe.SizeOf<T>()), value);
        _length += Unsafe.SizeOf<T>();
    }

    public void Write(string text)
    {
        var size = Encoding.UTF8.GetByteCount(text);
        var rest = (uint)size;

        for (; rest >= 0x80; rest >>= 7)
            Write((byte)(rest | 0x80));

        Write((byte)rest);
        _length += Encoding.UTF8.GetBytes(text, Reserve(size));
    }

    public void WriteText(string text)
    {
        Write(Mark.Text);
        Write(++_lastId);
        Write(text);
    }

    public void WriteReference(object value, Form form)
    {
        Write(Mark.Reference);
        Write(++_lastId);
        _waiting.Enqueue((_lastId, value, form));
    }

    /// <summary>
    /// The first record of a class describes the class; the others only name that record. Tells whether there was one.
    /// </summary>
    public bool TryFindClass(Form form, int id, out int first)
    {
        if (_described.TryGetValue(form, out first))
            return true;

        _described.Add(form, id);
        return false;
    }

    private Span<byte> Reserve(int size)
    {
        if (_buffer.Length - _length < size)
            Array.Resize(ref _buffer, Math.Max(_buffer.Length * 2, _length + size));

        return _buffer.AsSpan(_length);
    }
}
