namespace Engine;

/// <summary>What keeps a game from starting or going on, as far as it makes a difference to the player.</summary>
public enum LaunchProblem
{
    /// <summary>Something asked for on the command line. Whoever wrote that understands the message itself.</summary>
    WrongOption,

    AlreadyRunning,

    /// <summary>The place is the folder.</summary>
    CannotSave,

    /// <summary>The place is the file.</summary>
    CannotRead,

    /// <summary>No OpenGL 3.3.</summary>
    NoGraphics,

    DamagedContent,

    /// <summary>A mistake in the program. The place is the log.</summary>
    Crash,
}

/// <summary>The program can't start or go on. The message tells developers why, in one line.</summary>
public sealed class LaunchException(LaunchProblem problem, string message, Exception? cause = null, string place = "") : Exception(message, cause)
{
    public LaunchProblem Problem => problem;

    /// <summary>The folder or file that the player should know of.</summary>
    public string Place => place;
}
