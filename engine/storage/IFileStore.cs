namespace Engine;

internal interface IFileStore
{
    IEnumerable<string> Names { get; }

    /// <inheritdoc cref="DataFolder.Obstacle"/>
    string? Obstacle => null;

    /// <inheritdoc cref="DataFolder.Findings"/>
    IReadOnlyList<string> Findings => [];

    bool Exists(string name);

    byte[]? Read(string name);

    /// <summary>Writes all files of a change or, if that fails, none.</summary>
    void Write(FileChange change);

    void Append(string name, ReadOnlySpan<byte> bytes);

    void Flush() { }

    void Rename(string name, string newName);

    /// <summary>Puts a file in the place of another one, which keeps a new name. At no moment is that place empty.</summary>
    void Replace(string name, ReadOnlySpan<byte> successor, string newName);

    void Delete(string name);
}
