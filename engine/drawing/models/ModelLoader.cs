using System.Collections.Concurrent;

namespace Engine;

/// <summary>Loads models, on request or all at once ahead of those who will ask for them.</summary>
internal sealed class ModelLoader
{
    private readonly ConcurrentDictionary<string, Task<Model>> _ahead = [];

    /// <summary>Begins to read every model below a folder, on all processors.</summary>
    public void ReadAhead(string folder)
    {
        if (!Directory.Exists(folder))
            return;

        foreach (var file in Directory.EnumerateFiles(folder, "*.glb", SearchOption.AllDirectories))
            _ahead.TryAdd(Path.GetFullPath(file), Task.Run(() => ModelFile.Load(file)));
    }

    public Model Load(string file) =>
        _ahead.TryRemove(Path.GetFullPath(file), out var model) ? model.GetAwaiter().GetResult() : ModelFile.Load(file);
}
