namespace Engine;

/// <summary>A file is there, but can't be read, not even a moment later. That says nothing of its content.</summary>
public class UnreadableFileException(string path, Exception cause) : IOException(cause.Message, cause)
{
    public string Path => path;
}
