namespace Engine;

/// <summary>What a kind of figure can do: parameters, layers, states and the transitions between them, read from content/animators.</summary>
public sealed class AnimatorController : Asset
{
    internal AnimatorController(ParameterList parameters, IReadOnlyList<PlannedClip> clips, IReadOnlyList<ClipCall> calls, LayerPlan[] layers, float soften)
    {
        Parameters = parameters;
        Clips = clips;
        Calls = calls;
        Layers = layers;
        Soften = soften;
    }

    /// <summary>The methods that its clips call on components of the figure, each once.</summary>
    public IReadOnlyList<ClipCall> Calls { get; }

    internal ParameterList Parameters { get; }

    internal IReadOnlyList<PlannedClip> Clips { get; }

    internal LayerPlan[] Layers { get; }

    /// <summary>Seconds over which a jump or a new beginning of the drawn pose is smoothed.</summary>
    internal float Soften { get; }
}

/// <summary>A layer shows its states over the layers below it, on some bones or on all.</summary>
/// <param name="Name">For messages.</param>
/// <param name="Weight">How much it shows at first; game code changes that.</param>
/// <param name="Settle">Seconds over which the drawn pose takes on a new weight.</param>
/// <param name="Bones">It moves these and everything below them; nothing means all.</param>
/// <param name="States">The first one is the beginning.</param>
/// <param name="Any">Transitions that may be taken from every state.</param>
internal sealed record LayerPlan(string Name, float Weight, float Settle, string[] Bones, StatePlan[] States, Transition[] Any)
{
    public int Find(string state) => Array.FindIndex(States, plan => plan.Name == state);
}

/// <param name="Name">The name that game code uses.</param>
/// <param name="Motion">What is played.</param>
/// <param name="Speed">1 is the pace of the clips.</param>
/// <param name="PacedBy">A parameter that the speed is multiplied with, or -1.</param>
/// <param name="Travels">
/// The figure leaves its object behind, which is moved after it in the end. What follows must not be smoothed, or it would
/// glide back.
/// </param>
internal sealed record StatePlan(string Name, Motion Motion, float Speed, int PacedBy, bool Travels)
{
    public Transition[] Next { get; set; } = [];

    /// <summary>The share of its length that a second takes, and the clip that leads.</summary>
    public float PaceOf(ReadOnlySpan<float> values, out PlannedClip leader)
    {
        var length = Motion.LengthOf(values, out leader);
        return (PacedBy < 0 ? Speed : Speed * Math.Max(values[PacedBy], 0)) / length;
    }
}
