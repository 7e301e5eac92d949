namespace Game.Entity;

/// <summary>One resource of a repair's price, and how much of it is paid.</summary>
public sealed class RepairableProgression(ResourceData data, int target, int progression)
{
    public ResourceData Data { get; } = data;

    public int Target { get; } = target;

    public int Progression { get; private set; } = progression;

    public int LeftProgression => Target - Progression;

    /// <summary>The wallet holds at least one unit of the resource.</summary>
    public bool IsInStorage => ResourcesSaveHandler.IsResource(Data);

    public bool IsCompleted => Progression == Target;

    public void AddProgression(int amount) => Progression += amount;
}
