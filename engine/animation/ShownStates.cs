/*
 * Cross-fades up to four states of a layer. They lie in an array from oldest to newest, the last
 * being the present one, and their weights add up to 1. Enter appends a state and keeps the
 * others' weights as starting shares; Move advances each state, gathers the calls it passes and
 * then shifts weight to the newest; Show mixes the poses by weight. Enter has to come first, since
 * the present state is read at _count - 1.
 */
namespace Engine;

/// <summary>The states of a layer that can be seen at the moment: the present one, and those that still fade out.</summary>
internal sealed class ShownStates(LayerPlan plan)
{
    private const int Most = 4;

    private readonly ShownState[] _states = new ShownState[Most];
    private int _count;
    private float _fade;
    private float _faded;

    public StatePlan Present => plan.States[PresentState];

    public int PresentState => _states[_count - 1].Index;

    public bool HasTravelled => _count > 0 && Present.Travels;

    /// <summary>Where the present state is, from 0 to 1 within one pass.</summary>
    public float Moment
    {
        get => _states[_count - 1].Moment;
        set => _states[_count - 1].Moment = value;
    }

    /// <summary>Makes a state the present one. The others fade out, and make no more calls if they are silenced.</summary>
    public void Enter(int state, float from, float fade, bool silence)
    {
        // Without a fade the old states go at once, so the new one lands in the first slot with
        // full weight.
        if (fade <= 0)
            _count = 0;
        else if (_count == Most)
            DropLightest();

        for (var i = 0; i < _count; i++)
        {
            // The new fade starts from the weights reached so far, even in the middle of an older
            // fade.
            _states[i].Share = _states[i].Weight;
            _states[i].IsSilent |= silence;
        }

        _states[_count] = new ShownState { Index = state, Moment = from, Weight = _count == 0 ? 1 : 0 };
        _count++;
        _fade = fade;
        _faded = 0;
    }

    public void Move(float seconds, ReadOnlySpan<float> values, List<int> calls)
    {
        for (var i = 0; i < _count; i++)
        {
            // An old state moves only until the fade ends: with 0.02 seconds left, a step of 0.05
            // takes it on by 0.02, so it makes no calls from the time after it was gone.
            var shownSeconds = i == _count - 1 ? seconds : Math.Min(seconds, _fade - _faded);
            var pace = plan.States[_states[i].Index].PaceOf(values, out var leader);
            Pass(ref _states[i], shownSeconds * pace, leader, calls);
        }

        if (_count > 1)
            Fade(seconds);
    }

    /// <summary>Writes the blend of all states.</summary>
    public void Show(Span<BonePose> pose, Fitting fitting, ReadOnlySpan<float> values)
    {
        Span<float> shares = stackalloc float[Motion.MostClips];
        pose.Clear();

        for (var i = 0; i < _count; i++)
        {
            ref readonly var state = ref _states[i];
            var motion = plan.States[state.Index].Motion;
            motion.Weigh(values, shares);

            for (var clip = 0; clip < motion.Clips.Length; clip++)
            {
                var share = shares[clip] * state.Weight;

                if (share > 0)
                    fitting.Clips[motion.Clips[clip].Number].AddTo(pose, state.Moment, share);
            }
        }
    }

    /// <summary>
    /// A looping clip at 0.75 that goes on by 0.5 gathers the calls from 0.75 to 1, then those from
    /// 0 to 0.25, and ends at 0.25. A clip that doesn't loop stays at 1.
    /// </summary>
    private static void Pass(ref ShownState state, float way, PlannedClip leader, List<int> calls)
    {
        var from = state.Moment;
        var to = from + way;

        if (leader.Clip.Loops)
        {
            for (; to >= 1; to--)
            {
                Collect(in state, leader, from, 1, calls);
                from = 0;
            }
        }

        state.Moment = Math.Min(to, 1);
        Collect(in state, leader, from, state.Moment, calls);
    }

    private static void Collect(in ShownState state, PlannedClip clip, float from, float to, List<int> calls)
    {
        if (state.IsSilent)
            return;

        foreach (var (at, method) in clip.Calls)
        {
            // The end is left out, so a call on the border of two steps comes once, in the later
            // one.
            if (at >= from && at < to)
                calls.Add(method);
        }
    }

    private void Fade(float seconds)
    {
        _faded += seconds;

        if (_faded >= _fade)
        {
            _states[0] = _states[_count - 1] with { Weight = 1 };
            _count = 1;
            return;
        }

        var progress = _faded / _fade;
        // Starts and ends gently: a quarter of the time gives about 0.16, half of it 0.5.
        var weight = progress * progress * (3 - (2 * progress));
        _states[_count - 1].Weight = weight;

        for (var i = 0; i < _count - 1; i++)
            _states[i].Weight = _states[i].Share * (1 - weight);
    }

    private void DropLightest()
    {
        var lightest = 0;

        for (var i = 1; i < _count - 1; i++)
        {
            if (_states[i].Weight < _states[lightest].Weight)
                lightest = i;
        }

        // Dividing by what is left brings the sum back to 1: of 0.1, 0.2, 0.3 and 0.4 the first
        // goes, and the others become about 0.22, 0.33 and 0.44.
        var rest = 1 - _states[lightest].Weight;
        _count--;

        for (var i = 0; i < _count; i++)
        {
            _states[i] = _states[i < lightest ? i : i + 1];
            _states[i].Weight /= rest;
        }
    }

    private struct ShownState
    {
        /// <summary>The state's place in the plan of the layer.</summary>
        public int Index;

        public float Moment;
        public float Weight;

        /// <summary>The weight it had when the present state began.</summary>
        public float Share;

        public bool IsSilent;
    }
}
