namespace Engine;

/// <summary>Moves a play head along a time line with other tweens on it, and takes them with it.</summary>
internal sealed class RunningSequence : RunningTween
{
    // By start; those that start together keep the order in which they were added.
    private readonly List<RunningTween> _members = [];
    private double _length;
    private double _head = Before;

    public override double PassLength => _length;

    /// <summary>Where the member that was added last begins.</summary>
    public double LastStart { get; private set; }

    public List<RunningTween> Members => _members;

    public override bool IsPointless => base.IsPointless || AreAllTargetsGone;

    private bool AreAllTargetsGone
    {
        get
        {
            var isAnyGone = false;

            foreach (var member in _members)
            {
                if (member.IsPointless)
                    isAnyGone = true;
                else if (member.Settings.Target is not null)
                    return false;
            }

            return isAnyGone;
        }
    }

    public override void Clear()
    {
        base.Clear();
        _members.Clear();
        _length = 0;
        _head = Before;
        LastStart = 0;
    }

    public void Add(double start, RunningTween member)
    {
        member.Join(this, start);

        var place = _members.Count;

        while (place > 0 && _members[place - 1].Start > start)
            place--;

        _members.Insert(place, member);
        _length = Math.Max(_length, start + member.Length);
        LastStart = start;
    }

    public void Add(double start, Action callback)
    {
        var moment = Service.Take<Moment>();
        moment.Callback = callback;
        Add(start, moment);
    }

    public void Extend(double seconds) => _length += Math.Max(seconds, 0);

    public override void Shift(double passes) => ShiftMembers(passes * Gain);

    protected override void Begin() { }

    protected override void Show(double progress, TweenManner manner) => MoveHead(HeadAt(Pace(progress)), manner);

    protected override void Turn(int pass)
    {
        var isForwards = pass > Pass;

        if (Settings.LoopKind == LoopKind.Incremental)
            ShiftMembers(pass - Pass);

        base.Turn(pass);

        // A yoyo turns round where it is; the others jump to where the next pass begins.
        if (Settings.LoopKind != LoopKind.Yoyo)
            MoveHead(HeadAt(isForwards ? 0 : 1), TweenManner.Silent);
    }

    // A sequence of no length has only a before and an after.
    private double HeadAt(double way) => _length > 0 ? Math.Clamp(way, 0, 1) * _length : way >= 1 ? 0 : Before;

    private void ShiftMembers(double passes)
    {
        foreach (var member in _members)
            member.Shift(passes);
    }

    private void MoveHead(double head, TweenManner manner)
    {
        while (_head < head && !IsOver)
        {
            // Stops wherever a member begins or ends, so that in a long frame too everything happens in its order.
            _head = NextStop(head);

            for (var i = 0; i < _members.Count && _members[i].Start <= _head && !IsOver; i++)
                Pull(_members[i], manner);
        }

        if (_head <= head)
            return;

        _head = head;

        for (var i = _members.Count - 1; i >= 0 && !IsOver; i--)
            Push(_members[i], manner);
    }

    private double NextStop(double head)
    {
        var stop = head;

        foreach (var member in _members)
        {
            Consider(member.Start + member.Settings.Delay);
            Consider(member.Start + member.Length);
        }

        return stop;

        void Consider(double moment)
        {
            if (moment > _head && moment < stop)
                stop = moment;
        }
    }

    private void Pull(RunningTween member, TweenManner manner)
    {
        var time = _head - member.Start;

        // Rounding errors in the summed seconds may fall just short of the end.
        if (time > member.Length - 1e-9)
            time = member.Length;

        if (time > member.Time && !member.IsPointless)
            member.MoveTo(time, manner);
    }

    private void Push(RunningTween member, TweenManner manner)
    {
        var time = _head - member.Start;

        if (time <= 0)
            time = Before;

        if (time < member.Time && !member.IsPointless)
            member.MoveTo(time, manner);
    }
}
