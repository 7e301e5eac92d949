namespace Engine;

/// <summary>Working buffers, shared by all animators, which are updated one after the other.</summary>
internal sealed class AnimationScratch
{
    public BonePose[] Pose { get; private set; } = [];

    public BonePose[] Over { get; private set; } = [];

    public List<int> Calls { get; } = new(16);

    public List<int> UsedTriggers { get; } = new(8);

    public void MakeRoomFor(int bones)
    {
        if (Pose.Length < bones)
            (Pose, Over) = (new BonePose[bones], new BonePose[bones]);
    }
}
