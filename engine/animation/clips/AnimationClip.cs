namespace Engine;

/// <summary>A call that a clip makes when it reaches a moment, given as a share (0 to below 1) of its length.</summary>
/// <param name="At">The moment.</param>
/// <param name="Method">A public method of a component of the animated object.</param>
/// <param name="IsOptional">Figures without such a method may play the clip, too.</param>
public readonly record struct ClipCall(float At, string Method, bool IsOptional);

/// <summary>One movement: how each bone moves away from its rest pose, frame by frame, and which methods it calls on the way.</summary>
public sealed class AnimationClip
{
    internal AnimationClip(string name, float length, bool loops, string[] bones, BonePose[] frames, ClipCall[] calls)
    {
        Name = name;
        Length = length;
        Loops = loops;
        Bones = bones;
        Frames = frames;
        Calls = calls;
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>The last frame leads over into the first.</summary>
    public bool Loops { get; }

    /// <summary>In order of time.</summary>
    public IReadOnlyList<ClipCall> Calls { get; }

    internal string[] Bones { get; }

    /// <summary>Evenly spaced over the length, both ends included; each frame holds all bones. Positions count from the rest pose.</summary>
    internal BonePose[] Frames { get; }

    public override string ToString() => Name;
}
