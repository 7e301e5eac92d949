namespace Engine;

/// <summary>The program can't start. The message is all that the player gets to read.</summary>
internal sealed class LaunchException(string message, Exception? cause = null) : Exception(message, cause);
