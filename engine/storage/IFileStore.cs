namespace Engine;

internal interface IFileStore
{
    IEnumerable<string> Names { get; }

    bool Exists(string name);

    byte[]? Read(string name);

    /// <summary>Writes all files of a change or, if that fails, none.</summary>
    void Write(FileChange change);

    void Append(string name, ReadOnlySpan<byte> bytes);

    void Flush() { }

    void Rename(string name, string newName);

    void Delete(string name);
}
