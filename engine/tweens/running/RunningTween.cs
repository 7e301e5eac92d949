namespace Engine;

/// <summary>
/// One tween at work. The tweens service uses these again and again; everybody else holds a <see cref="Tween"/>,
/// which notices when its own has ended.
/// <para>
/// A tween has a time line: its delay, then its passes. <see cref="MoveTo"/> goes to any moment on it, forwards or
/// backwards. The clock moves a free tween that way, and a sequence its members.
/// </para>
/// </summary>
internal abstract class RunningTween
{
    /// <summary>A moment before the beginning.</summary>
    public const double Before = -1;

    private double _clockAt;
    private bool _hasBegun;

    public TweenSettings Settings = new();

    /// <summary>Positive for a tween of its own, negative for a member of a sequence, and 0 once it has ended.</summary>
    public long Id { get; private set; }

    /// <summary>Runs by itself, and not as part of a sequence.</summary>
    public bool IsFree => Id > 0;

    public bool IsOver => Id == 0 || Sequence is { IsOver: true };

    public bool IsPaused { get; set; }

    /// <summary>The service still has it on a list.</summary>
    public bool IsListed { get; set; }

    /// <summary>The sequence that this tween is part of.</summary>
    public RunningSequence? Sequence { get; private set; }

    /// <summary>Seconds from the beginning of the sequence.</summary>
    public double Start { get; private set; }

    /// <summary>The present moment on the time line.</summary>
    public double Time { get; protected set; } = Before;

    public double Length => Settings.Loops < 0 ? double.PositiveInfinity : Settings.Delay + (PassLength * Settings.Loops);

    /// <summary>Seconds from one end to the other.</summary>
    public abstract double PassLength { get; }

    /// <summary>Nobody is left to be moved.</summary>
    public virtual bool IsPointless => Settings.Use.IsOver || (Settings.Target is { } target && !target.IsAlive());

    protected Tweens Service { get; private set; } = null!;

    protected int Pass { get; private set; }

    /// <summary>How many lengths all passes together move the value.</summary>
    protected double Gain => Settings.LoopKind switch
    {
        LoopKind.Yoyo => Settings.Loops % 2,
        LoopKind.Incremental => Settings.Loops,
        _ => 1,
    };

    protected double SinceDelay => Math.Max(Time - Settings.Delay, 0);

    private double Now =>
        Settings.IsReal ? Service.Clock.RealNow
        : Settings.Phase == TweenPhase.PhysicsStep ? Service.Clock.StepNow
        : Service.Clock.Now;

    public void Prepare(Tweens service, long id)
    {
        Service = service;
        Id = id;
        _clockAt = Now;
    }

    /// <summary>Forgets everything, so that the next user finds it like new.</summary>
    public virtual void Clear()
    {
        Settings = new TweenSettings();
        Sequence = null;
        Start = 0;
        Time = Before;
        Pass = 0;
        IsPaused = false;
        _hasBegun = false;
    }

    public void UseClock(bool isReal, TweenPhase phase)
    {
        Settings.IsReal = isReal;
        Settings.Phase = phase;
        _clockAt = Now;
    }

    /// <summary>Becomes part of a sequence, which moves it from now on.</summary>
    public void Join(RunningSequence sequence, double start)
    {
        Sequence = sequence;
        Start = start;

        // Handles given out so far no longer fit.
        Id = -Id;

        // A sequence has to end one day.
        if (Settings.Loops < 0)
            Settings.Loops = int.MaxValue;
    }

    /// <summary>Moves on with its clock.</summary>
    public void Advance()
    {
        if (IsPointless)
            Kill();

        if (IsOver || IsPaused)
            return;

        var now = Now;
        var elapsed = now - _clockAt;
        _clockAt = now;

        if (elapsed <= 0 && Time >= 0)
            return;

        var time = Math.Max(Time, 0) + elapsed;
        MoveSafely(time >= Length - Clock.Tolerance ? Length : time, TweenManner.Play);
    }

    public void Continue()
    {
        if (IsPaused)
            _clockAt = Now;

        IsPaused = false;
    }

    public void Kill() => Id = 0;

    public void Complete(bool silently)
    {
        var manner = silently ? TweenManner.Silent : TweenManner.Complete;

        if (Settings.Loops < 0)
        {
            // An endless tween stops at the end of its cycle; there and back is one.
            Settings.Loops = Settings.LoopKind == LoopKind.Yoyo ? (Pass / 2 * 2) + 2 : Pass + 1;
            manner = TweenManner.Silent;
        }

        MoveSafely(Length, manner);
        Kill();
    }

    /// <summary>Goes to a moment on the time line.</summary>
    public virtual void MoveTo(double time, TweenManner manner)
    {
        var before = Time;
        Time = time;

        if (time < Settings.Delay && before < Settings.Delay)
            return;

        if (!_hasBegun)
        {
            _hasBegun = true;

            if (!Call(Settings.Started, manner))
                return;

            Begin();
        }

        Travel(manner);

        if (IsOver || !Call(Settings.Updated, manner) || time < Length || before >= Length || !Call(Settings.Looped, manner))
            return;

        if (Sequence is null)
            Kill();

        Call(Settings.Done, manner);
    }

    /// <summary>Moves the value by whole lengths, for a sequence whose passes add up.</summary>
    public abstract void Shift(double passes);

    public override string ToString() => $"Tween of {Settings.Target ?? "a value"}";

    /// <summary>The delay is over: reads the start value.</summary>
    protected abstract void Begin();

    /// <summary>Puts the value where it belongs at a moment of the present pass, from 0 to 1.</summary>
    protected abstract void Show(double progress, TweenManner manner);

    /// <summary>Goes over to another pass.</summary>
    protected virtual void Turn(int pass) => Pass = pass;

    /// <summary>How far along the way the tween is at a moment of the present pass.</summary>
    protected double Pace(double progress)
    {
        if (Settings.LoopKind == LoopKind.Yoyo && Pass % 2 == 1)
            progress = 1 - progress;

        return Settings.Curve?.At((float)progress) ?? Settings.Ease.At(progress);
    }

    /// <summary>Calls back, and tells whether to go on: the callback may have ended the tween.</summary>
    protected bool Call(Action? callback, TweenManner manner)
    {
        if (callback is null || manner == TweenManner.Silent)
            return !IsOver;

        try
        {
            callback();
        }
        catch (Exception exception)
        {
            Service.Log.Error(exception, $"{this}, callback of {callback.Method.DeclaringType}");
        }

        return !IsOver;
    }

        private void Travel(TweenManner manner)
    {
        var (pass, progress) = Where();

        if (manner == TweenManner.Play && PassLength > 0)
        {
            while (Pass < pass)
            {
                Show(1, manner);

                if (!Call(Settings.Looped, manner))
                    return;

                Turn(Pass + 1);
            }

            while (Pass > pass)
            {
                Show(0, manner);
                Turn(Pass - 1);
            }
        }
        else if (Pass != pass)
        {
            Show(1, manner);
            Turn(pass);
            manner = TweenManner.Silent;
        }

        if (!IsOver)
            Show(progress, manner);
    }

    private (int Pass, double Progress) Where()
    {
        if (Time >= Length)
            return (Settings.Loops - 1, 1);

        if (PassLength <= 0)
            return (0, 1);

        var passes = SinceDelay / PassLength;
        var pass = (int)passes;
        return (pass, passes - pass);
    }

    private void MoveSafely(double time, TweenManner manner)
    {
        try
        {
            MoveTo(time, manner);
        }
        catch (Exception exception)
        {
            Service.Log.Error(exception, ToString());
            Kill();
        }
    }
}
