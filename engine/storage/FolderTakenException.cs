namespace Engine;

/// <summary>Another program has claimed the folder.</summary>
public sealed class FolderTakenException(string message) : IOException(message);
