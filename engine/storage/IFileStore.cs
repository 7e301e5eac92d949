namespace Engine;

internal interface IFileStore
{
    IEnumerable<string> Names { get; }

    bool Exists(string name);

    byte[]? Read(string name);

    void Write(string name, ReadOnlySpan<byte> bytes);

    void WriteSurely(string name, ReadOnlySpan<byte> bytes) => Write(name, bytes);

    void Append(string name, ReadOnlySpan<byte> bytes);

    void Flush() { }

    void Rename(string name, string newName);

    void Delete(string name);
}
