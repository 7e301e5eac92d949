namespace Game.UI;

/// <summary>A preset that repeats its animation.</summary>
public interface ILoopPreset
{
    /// <summary>Below 0 for no end.</summary>
    int loopCount { get; }

    LoopKind loopType { get; }

    /// <summary>Seconds after each cycle.</summary>
    FloatRange delayBetweenLoop { get; }
}
