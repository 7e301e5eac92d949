namespace Engine;

/// <summary>
/// One tween at work. The tweens service pools these; all other code holds a <see cref="Tween"/>,
/// which notices when its own has ended.
/// </summary>
internal abstract class RunningTween : TimeLine
{
    private double _clockAt;
    private bool _isCompleting;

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

    /// <summary>Its target is destroyed, or has gone back to its pool.</summary>
    public virtual bool IsPointless => Settings.Use.IsOver || (Settings.Target is { } target && !target.IsAlive());

    protected Tweens Service { get; private set; } = null!;

    private double Now => Settings.Clock switch
    {
        TweenClock.Real => Service.Clock.RealNow,
        TweenClock.Wall => Service.Clock.WallNow,
        _ => Settings.Phase == TweenPhase.PhysicsStep ? Service.Clock.StepNow : Service.Clock.Now,
    };

    public void Prepare(Tweens service, long id)
    {
        Service = service;
        Id = id;
        _clockAt = Now;
    }

    public override void Clear()
    {
        base.Clear();
        Sequence = null;
        Start = 0;
        IsPaused = false;
        _isCompleting = false;
    }

    public void UseClock(TweenClock clock, TweenPhase phase)
    {
        Settings.Clock = clock;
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

        // A sequence can't hold an endless member.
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
        // Its own last update may ask for it again.
        if (_isCompleting)
            return;

        _isCompleting = true;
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

    public override string ToString() => $"Tween of {(Settings.Target as Transform)?.Object ?? Settings.Target ?? "a value"}";

    protected override bool Call(Action? callback, TweenManner manner)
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

    protected override void End(TweenManner manner)
    {
        // The last callback finds the tween ended. A member may play again in the next pass of its sequence.
        if (Sequence is null)
            Kill();

        Call(Settings.Done, manner);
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
