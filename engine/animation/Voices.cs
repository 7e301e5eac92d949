/*
 * Keeps what a layer shows while it goes from one state to the next: up to four states, each with
 * its own moment and weight. The newest is last in the array and gains weight as the others lose
 * it. Enter starts a fade, Move advances the moments, collects the clips' calls and then updates
 * the weights, and Show adds up the clips by these weights. Present, PresentState and Moment need
 * an earlier Enter; HasTravelled checks for one itself.
 */
namespace Engine;

/// <summary>The states of a layer that can be seen at the moment: the present one, and those that still fade out.</summary>
internal sealed class Voices(LayerPlan plan)
{
    private const int Most = 4;

    private readonly Voice[] _voices = new Voice[Most];
    private int _count;
    private float _fade;
    private float _faded;

    public StatePlan Present => plan.States[PresentState];

    public int PresentState => _voices[_count - 1].State;

    public bool HasTravelled => _count > 0 && Present.Travels;

    /// <summary>Where the present state is, from 0 to 1 within one pass.</summary>
    public float Moment
    {
        get => _voices[_count - 1].Moment;
        set => _voices[_count - 1].Moment = value;
    }

    /// <summary>Makes a state the present one. The others fade out, and make no more calls if they are silenced.</summary>
    public void Enter(int state, float from, float fade, bool silence)
    {
        if (fade <= 0)
            _count = 0;
        else if (_count == Most)
            DropLightest();

        for (var i = 0; i < _count; i++)
        {
            _voices[i].Share = _voices[i].Weight;
            // A state once silenced stays so, even if a later Enter doesn't ask for it.
            _voices[i].IsSilent |= silence;
        }

        _voices[_count] = new Voice { State = state, Moment = from, Weight = _count == 0 ? 1 : 0 };
        _count++;
        _fade = fade;
        _faded = 0;
    }

    public void Move(float seconds, ReadOnlySpan<float> values, List<int> calls)
    {
        for (var i = 0; i < _count; i++)
        {
            var heard = i == _count - 1 ? seconds : Math.Min(seconds, _fade - _faded);
            var pace = plan.States[_voices[i].State].PaceOf(values, out var leader);
            Pass(ref _voices[i], heard * pace, leader, calls);
        }

        // Has to follow the loop, which needs the fade time that was left before this step, and
        // the old states that may be dropped here.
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
            ref readonly var voice = ref _voices[i];
            var motion = plan.States[voice.State].Motion;
            motion.Weigh(values, shares);

            for (var clip = 0; clip < motion.Clips.Length; clip++)
            {
                // A clip with half of its motion, in a state that weighs 0.4, adds 0.2 of its
                // pose. All clips of a motion are read at the same moment.
                var share = shares[clip] * voice.Weight;

                if (share > 0)
                    fitting.Clips[motion.Clips[clip].Number].AddTo(pose, voice.Moment, share);
            }
        }
    }

    private static void Pass(ref Voice voice, float way, PlannedClip leader, List<int> calls)
    {
        var from = voice.Moment;
        var to = from + way;

        if (leader.Clip.Loops)
        {
            // Each turn of the loop ends one pass. From 0.9 on by 1.3, it gathers 0.9 to 1, then
            // the whole of 0 to 1, and leaves 0 to 0.2 for the last call below.
            for (; to >= 1; to--)
            {
                Collect(in voice, leader, from, 1, calls);
                from = 0;
            }
        }

        // A clip that doesn't loop is held at its end. From then on its range is empty, so its
        // calls don't come again.
        voice.Moment = Math.Min(to, 1);
        Collect(in voice, leader, from, voice.Moment, calls);
    }

    private static void Collect(in Voice voice, PlannedClip clip, float from, float to, List<int> calls)
    {
        if (voice.IsSilent)
            return;

        foreach (var (at, method) in clip.Calls)
        {
            if (at >= from && at < to)
                calls.Add(method);
        }
    }

    private void Fade(float seconds)
    {
        _faded += seconds;

        if (_faded >= _fade)
        {
            _voices[0] = _voices[_count - 1] with { Weight = 1 };
            _count = 1;
            return;
        }

        var progress = _faded / _fade;
        var weight = progress * progress * (3 - (2 * progress));
        _voices[_count - 1].Weight = weight;

        // The old shares add up to 1, so when the present state weighs 0.3, the others split the
        // remaining 0.7 in their old proportions.
        for (var i = 0; i < _count - 1; i++)
            _voices[i].Weight = _voices[i].Share * (1 - weight);
    }

    private void DropLightest()
    {
        var lightest = 0;

        // Stops before the last entry, so the present state is never the one to go.
        for (var i = 1; i < _count - 1; i++)
        {
            if (_voices[i].Weight < _voices[lightest].Weight)
                lightest = i;
        }

        // The lightest of three old states weighs at most a third, so this stays well above 0 as a
        // divisor.
        var rest = 1 - _voices[lightest].Weight;
        _count--;

        for (var i = 0; i < _count; i++)
        {
            _voices[i] = _voices[i < lightest ? i : i + 1];
            _voices[i].Weight /= rest;
        }
    }

    private struct Voice
    {
        public int State;
        public float Moment;
        public float Weight;

        /// <summary>The weight it had when the present state began.</summary>
        public float Share;

        public bool IsSilent;
    }
}
