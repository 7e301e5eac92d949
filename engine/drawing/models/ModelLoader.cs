using System.Collections.Concurrent;

namespace Engine;

/// <summary>Reads each model file once in a process: models never change, so all worlds share them.</summary>
internal static class ModelLoader
{
    private static readonly ConcurrentDictionary<(string Path, DateTime Written), Lazy<Model>> Models = [];

    /// <summary>Begins to read every model below a folder, on all processors. A file's mistake is thrown by <see cref="Load"/>.</summary>
    public static void ReadAhead(string folder)
    {
        if (!Directory.Exists(folder))
            return;

        foreach (var file in Directory.EnumerateFiles(folder, "*.glb", SearchOption.AllDirectories))
            _ = Task.Run(() => Load(file));
    }

    public static Model Load(string file) =>
        Models.GetOrAdd((Path.GetFullPath(file), File.GetLastWriteTimeUtc(file)), static key => new Lazy<Model>(() => ModelFile.Load(key.Path))).Value;
}
