using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>
/// New contents of one or more files that change together. On the disk it is a single sequence of bytes: their length, a
/// checksum, and each file's name, length and content. The same buffers serve every change, so that writing leaves no garbage.
/// </summary>
internal sealed class FileChange
{
    private const int HeaderLength = sizeof(int) + sizeof(uint);

    private readonly Dictionary<string, MemoryStream> _contents = [];
    private readonly HashSet<string> _names = [];
    private readonly MemoryStream _bytes = new();
    private readonly BinaryWriter _writer;

    public FileChange() => _writer = new BinaryWriter(_bytes, Encoding.UTF8);

    public IReadOnlySet<string> Names => _names;

    /// <summary>Adds a file, or replaces what this change has for it.</summary>
    public void Set(string name, ReadOnlySpan<byte> content)
    {
        if (!_contents.TryGetValue(name, out var buffer))
            _contents[name] = buffer = new MemoryStream();

        buffer.SetLength(0);
        buffer.Write(content);
        _names.Add(name);
    }

    public void Remove(string name) => _names.Remove(name);

    public void Clear() => _names.Clear();

    /// <summary>What this change has for a file, which must be one of its names.</summary>
    public ReadOnlySpan<byte> Get(string name) => Written(_contents[name]);

    /// <summary>The whole change as it goes to the disk. It stays valid until the next call.</summary>
    public ReadOnlySpan<byte> ToBytes()
    {
        _bytes.SetLength(HeaderLength);
        _bytes.Position = HeaderLength;

        foreach (var name in _names)
        {
            var content = Get(name);
            _writer.Write(name);
            _writer.Write(content.Length);
            _writer.Write(content);
        }

        var bytes = Written(_bytes);
        BinaryPrimitives.WriteInt32LittleEndian(bytes, bytes.Length - HeaderLength);
        BinaryPrimitives.WriteUInt32LittleEndian(bytes[sizeof(int)..], Checksum.Of(bytes[HeaderLength..]));
        return bytes;
    }

    /// <summary>Reads changes that follow each other, up to one that is incomplete or damaged. Returns their number.</summary>
    /// <param name="contents">Gets the last content of each file.</param>
    public static int ReadAll(byte[] bytes, Dictionary<string, ReadOnlyMemory<byte>> contents)
    {
        using var reader = new BinaryReader(new MemoryStream(bytes), Encoding.UTF8);

        for (var (count, start) = (0, 0); ; count++)
        {
            var rest = bytes.AsSpan(start);

            if (rest.Length < HeaderLength || BinaryPrimitives.ReadInt32LittleEndian(rest) is var length && (length <= 0 || length > rest.Length - HeaderLength))
                return count;

            if (BinaryPrimitives.ReadUInt32LittleEndian(rest[sizeof(int)..]) != Checksum.Of(rest.Slice(HeaderLength, length)))
                return count;

            reader.BaseStream.Position = start + HeaderLength;
            start += HeaderLength + length;

            while (reader.BaseStream.Position < start)
            {
                var name = reader.ReadString();
                var size = reader.ReadInt32();
                contents[name] = bytes.AsMemory((int)reader.BaseStream.Position, size);
                reader.BaseStream.Position += size;
            }
        }
    }

    private static Span<byte> Written(MemoryStream buffer) => buffer.GetBuffer().AsSpan(0, (int)buffer.Length);
}
