/*
 * Writes test content into a fresh temporary folder, opens worlds that read it and deletes the
 * folder with everything in it on Dispose.
 */
using Engine;

namespace Tests.Content;

/// <summary>A content folder of a test's own, and worlds that read it.</summary>
public sealed class ContentFolder : IDisposable
{
    public string Path { get; } = Directory.CreateTempSubdirectory("content-").FullName;

    public ContentFolder With(string file, string text)
    {
        var path = System.IO.Path.Combine(Path, file);
        // A file such as scenes/Yard.json needs its subfolder first, as WriteAllText does not
        // create it.
        Directory.CreateDirectory(System.IO.Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
        return this;
    }

    public TestWorld Open() => new(new WorldOptions { ContentFolder = Path, Seed = 1 });

    public void Dispose() => Directory.Delete(Path, recursive: true);
}
