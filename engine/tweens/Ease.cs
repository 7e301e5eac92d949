namespace Engine;

/// <summary>The pace of a tween. "In" begins gently, "Out" ends gently, "InOut" does both.</summary>
public enum Ease
{
    /// <summary>The pace of every tween that isn't told otherwise.</summary>
    OutQuad,
    InQuad,
    InOutQuad,
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuart,
    OutQuart,
    InOutQuart,
    InQuint,
    OutQuint,
    InOutQuint,

    /// <summary>Along a quarter of a circle.</summary>
    InCircular,
    OutCircular,
    InOutCircular,

    /// <summary>Draws back before it starts.</summary>
    InBack,

    /// <summary>Shoots past the end and returns.</summary>
    OutBack,
    InOutBack,

    /// <summary>Like a dropped ball, played backwards.</summary>
    InBounce,

    /// <summary>Like a dropped ball.</summary>
    OutBounce,
    InOutBounce,

    /// <summary>Like a spring that is wound up.</summary>
    InElastic,

    /// <summary>Like a spring that is let go.</summary>
    OutElastic,
    InOutElastic,
}
