using System.Collections.Concurrent;

namespace Engine;

/// <summary>Reads each file of a kind once in a process, on whichever thread asks first. Such assets never change, so all worlds share them.</summary>
internal static class SharedMedia
{
    private static readonly ConcurrentDictionary<(string Path, DateTime Written), Lazy<Asset>> Assets = [];

    /// <summary>A file's mistake is thrown to everyone who asks for it.</summary>
    public static Asset Load(string file, Func<string, Asset> read) => Assets.GetOrAdd(
        (Path.GetFullPath(file), File.GetLastWriteTimeUtc(file)), static (key, read) => new Lazy<Asset>(() => read(key.Path)), read).Value;
}
