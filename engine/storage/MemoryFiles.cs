/*
 * Keeps each file as a byte list in a dictionary, so nothing reaches the disk and the contents
 * last only as long as the object.
 */
namespace Engine;

internal sealed class MemoryFiles : IFileStore
{
    private readonly Dictionary<string, List<byte>> _files = [];

    public IEnumerable<string> Names => _files.Keys;

    public bool Exists(string name) => _files.ContainsKey(name);

    public byte[]? Read(string name) => _files.GetValueOrDefault(name)?.ToArray();

    public void Write(FileChange change)
    {
        // Copies each content, because the change reuses its buffers.
        foreach (var name in change.Names)
            _files[name] = [.. change.Get(name)];
    }

    public void Append(string name, ReadOnlySpan<byte> bytes)
    {
        _files.TryAdd(name, []);
        _files[name].AddRange(bytes);
    }

    public void Rename(string name, string newName)
    {
        // A missing source throws here, before anything has changed.
        _files[newName] = _files[name];
        _files.Remove(name);
    }

    public void Replace(string name, ReadOnlySpan<byte> successor, string newName)
    {
        // Moves the old list away first, or the successor would overwrite the content that newName
        // keeps.
        Rename(name, newName);
        _files[name] = [.. successor];
    }

    public void Delete(string name) => _files.Remove(name);
}
