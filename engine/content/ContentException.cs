namespace Engine;

/// <summary>Something in the content folder is missing or wrong. The message names the file and, if there is one, the field.</summary>
public sealed class ContentException(string message, Exception? cause = null) : Exception(message, cause);
