namespace Engine;

/// <summary>
/// Leads one layer from state to state. Time passes in slices, so that a figure ends up in the same place, and
/// makes the same calls, on a fast and on a slow machine.
/// </summary>
internal sealed class LayerPlayer
{
    private const int MostTurns = 8;

    private readonly LayerPlan _plan;
    private readonly ShownStates _shown;

    public LayerPlayer(LayerPlan plan)
    {
        _plan = plan;
        _shown = new ShownStates(plan);
        Reset(0);
    }

    public float Weight { get; set; }

    /// <summary>The weight that is drawn, on its way to <see cref="Weight"/>.</summary>
    public float ShownWeight { get; private set; }

    public string State => _shown.Present.Name;

    /// <summary>Back to the first state and weight. With time to soften, the drawn pose follows gradually.</summary>
    public void Reset(float soften)
    {
        Weight = _plan.Weight;

        if (soften <= 0)
            ShownWeight = Weight;

        _shown.Enter(0, 0, _shown.HasTravelled ? 0 : soften, silence: true);
    }

    public void Play(string state, float from, float fade, bool silence)
    {
        if (_plan.Find(state) is >= 0 and var target)
            _shown.Enter(target, from, fade, silence);
    }

    public void Rewind(float to) => _shown.Moment = to;

    /// <param name="seconds">How long the frame lasts for this figure.</param>
    /// <param name="values">The parameters. Used triggers are cleared.</param>
    /// <param name="used">Gets the numbers of the used triggers.</param>
    /// <param name="calls">Gets the calls that the clips passed.</param>
    public void Advance(float seconds, Span<float> values, List<int> used, List<int> calls)
    {
        ShownWeight = _plan.Settle > 0 ? Maths.MoveTowards(ShownWeight, Weight, seconds / _plan.Settle) : Weight;

        for (var turn = 0; turn < MostTurns && Choose(values, used, out var wait) is { } next && wait <= seconds; turn++)
        {
            _shown.Move(wait, values, calls);
            seconds -= wait;
            next.UseTriggers(values, used);
            _shown.Enter(next.To, next.From, next.Fade, silence: false);
        }

        _shown.Move(seconds, values, calls);
    }

    public void Show(Span<BonePose> pose, Fitting fitting, ReadOnlySpan<float> values) => _shown.Show(pose, fitting, values);

    /// <summary>The transition that will be taken first, and the seconds until then.</summary>
    private Transition? Choose(Span<float> values, List<int> used, out float wait)
    {
        Transition? first = null;
        wait = float.PositiveInfinity;

        foreach (var way in _plan.Any)
        {
            if (!way.Holds(values))
                continue;

            if (way.To == _shown.PresentState && !way.Again)
                way.UseTriggers(values, used);
            else
                Compare(way, values, ref first, ref wait);
        }

        foreach (var way in _shown.Present.Next)
        {
            if (way.Holds(values))
                Compare(way, values, ref first, ref wait);
        }

        return first;
    }

    private void Compare(Transition way, ReadOnlySpan<float> values, ref Transition? first, ref float wait)
    {
        var seconds = way.At is { } at ? SecondsUntil(at, values) : 0;

        if (seconds < wait)
            (first, wait) = (way, seconds);
    }

    private float SecondsUntil(float moment, ReadOnlySpan<float> values)
    {
        var pace = _shown.Present.PaceOf(values, out var leader);
        var way = moment - _shown.Moment;

        if (way <= 0)
            way = leader.Clip.Loops ? way + 1 : 0;

        return way == 0 ? 0 : way / pace;
    }
}
