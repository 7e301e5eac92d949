using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>
/// New contents of one or more files that change together. On the disk it is a single sequence of bytes: their length, a
/// checksum, and each file's name, length and content. Some come a second time, with a checksum of what they held before.
/// The same buffers serve every change, so that writing leaves no garbage.
/// </summary>
internal sealed class FileChange
{
    private const int HeaderLength = sizeof(int) + sizeof(uint);

    /// <summary>Marks what a file held before. No file has such a name, so that older versions pass over it.</summary>
    private const string Before = "before:";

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

    /// <summary>Takes over the files of another change.</summary>
    public void Add(FileChange other)
    {
        foreach (var name in other._names)
            Set(name, other.Get(name));
    }

    public void Remove(string name) => _names.Remove(name);

    public void KeepOnly(IEnumerable<string> names) => _names.IntersectWith(names);

    public void Clear() => _names.Clear();

    /// <summary>What this change has for a file, which must be one of its names.</summary>
    public ReadOnlySpan<byte> Get(string name) => Written(_contents[name]);

    /// <summary>A copy of it, or nothing if this change doesn't have the file.</summary>
    public byte[]? Find(string name) => _names.Contains(name) ? Get(name).ToArray() : null;

    /// <summary>The whole change as it goes to the disk. It stays valid until the next call.</summary>
    /// <param name="followed">Checksums of what files held before, where that is known.</param>
    public ReadOnlySpan<byte> ToBytes(Dictionary<string, uint?> followed)
    {
        _bytes.SetLength(HeaderLength);
        _bytes.Position = HeaderLength;

        foreach (var (name, sum) in followed)
        {
            if (sum is null)
                continue;

            _writer.Write(Before + name);
            _writer.Write(sizeof(uint));
            _writer.Write(sum.Value);
        }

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
    /// <param name="followed">Gets the checksums of what files held before all of them.</param>
    public static int ReadAll(byte[] bytes, Dictionary<string, ReadOnlyMemory<byte>> contents, Dictionary<string, uint> followed)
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
                var content = bytes.AsMemory((int)reader.BaseStream.Position, size);
                reader.BaseStream.Position += size;

                // A folder may come from somebody else, so no name may lead out of it.
                if (DataFolder.IsName(name))
                    contents[name] = content;
                else if (name.StartsWith(Before, StringComparison.Ordinal) && DataFolder.IsName(name[Before.Length..]))
                    followed.TryAdd(name[Before.Length..], BinaryPrimitives.ReadUInt32LittleEndian(content.Span));
            }
        }
    }

    private static Span<byte> Written(MemoryStream buffer) => buffer.GetBuffer().AsSpan(0, (int)buffer.Length);
}
