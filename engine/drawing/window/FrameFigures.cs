namespace Engine;

/// <summary>How a world runs in a window, frame by frame.</summary>
/// <param name="FramesPerSecond">Without a limit, as fast as the machine can.</param>
/// <param name="Work">Milliseconds of processor time for a frame, of all cores together.</param>
/// <param name="Garbage">Bytes that a steady frame leaves to the garbage collector.</param>
public readonly record struct FrameFigures(double FramesPerSecond, double Work, long Garbage);
