namespace Engine;

/// <summary>Room to work in, shared by all animators, which take turns.</summary>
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
