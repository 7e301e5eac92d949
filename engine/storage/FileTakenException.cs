namespace Engine;

/// <summary>Another program keeps a file to itself, or the player may not read it.</summary>
public sealed class FileTakenException(string path, Exception cause) : UnreadableFileException(path, cause);
