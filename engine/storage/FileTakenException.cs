namespace Engine;

/// <summary>Another program keeps a file to itself, or the player may not read it. That says nothing of its content.</summary>
public sealed class FileTakenException(string path, Exception cause) : IOException(cause.Message, cause)
{
    public string Path => path;
}
