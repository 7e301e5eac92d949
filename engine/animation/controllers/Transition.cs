namespace Engine;

/// <summary>A way from one state to another.</summary>
/// <param name="To">The state it leads to.</param>
/// <param name="When">All of these have to hold; none are needed for a way that is simply taken at its time.</param>
/// <param name="At">Taken when the clip has reached this share of its length; without, at once.</param>
/// <param name="Fade">Seconds of blending.</param>
/// <param name="From">The share of the new state's length at which it begins.</param>
/// <param name="Again">Begins the state anew if it is the present one.</param>
internal sealed record Transition(int To, Condition[] When, float? At, float Fade, float From, bool Again)
{
    public bool Holds(ReadOnlySpan<float> values)
    {
        foreach (var condition in When)
        {
            if (!condition.Holds(values))
                return false;
        }

        return true;
    }

    /// <summary>Clears the triggers that led here, and notes their numbers.</summary>
    public void UseTriggers(Span<float> values, List<int> used)
    {
        foreach (var condition in When)
        {
            if (!condition.IsTrigger)
                continue;

            values[condition.Parameter] = 0;
            used.Add(condition.Parameter);
        }
    }
}
