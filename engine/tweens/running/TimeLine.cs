namespace Engine;

/// <summary>
/// The time line of a tween: its delay, then its passes. <see cref="MoveTo"/> goes to any moment on it, forwards or
/// backwards, and calls back on the way. The clock moves a free tween like that, and a sequence its members.
/// </summary>
internal abstract class TimeLine
{
    /// <summary>A moment before the beginning.</summary>
    public const double Before = -1;

    public TweenSettings Settings = new();

    private bool _hasBegun;

    /// <summary>The present moment.</summary>
    public double Time { get; protected set; } = Before;

    public double Length => Settings.Loops < 0 ? double.PositiveInfinity : Settings.Delay + (PassLength * Settings.Loops);

    /// <summary>Seconds from one end to the other.</summary>
    public abstract double PassLength { get; }

    protected int Pass { get; private set; }

    protected double SinceDelay => Math.Max(Time - Settings.Delay, 0);

    /// <summary>How many lengths all passes together move the value.</summary>
    protected double Gain => Settings.LoopKind switch
    {
        LoopKind.Yoyo => Settings.Loops % 2,
        LoopKind.Incremental => Settings.Loops,
        _ => 1,
    };

    /// <summary>Forgets everything, so that the next user finds it like new.</summary>
    public virtual void Clear()
    {
        Settings = new TweenSettings();
        Time = Before;
        Pass = 0;
        _hasBegun = false;
    }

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

        if (!Travel(manner) || !Call(Settings.Updated, manner))
            return;

        if (time >= Length && before < Length && Call(Settings.Looped, manner))
            End(manner);
    }

    /// <summary>Moves the value by whole lengths, for a sequence whose passes add up.</summary>
    public abstract void Shift(double passes);

    /// <summary>Calls back, and tells whether to go on: the callback may have ended the tween.</summary>
    protected abstract bool Call(Action? callback, TweenManner manner);

    /// <summary>The delay is over: reads the start value.</summary>
    protected abstract void Begin();

    /// <summary>Puts the value where it belongs at a moment of the present pass, from 0 to 1.</summary>
    protected abstract void Show(double progress, TweenManner manner);

    /// <summary>The last pass is over.</summary>
    protected abstract void End(TweenManner manner);

    /// <summary>Goes over to another pass.</summary>
    protected virtual void Turn(int pass) => Pass = pass;

    /// <summary>How far along the way the tween is at a moment of the present pass.</summary>
    protected double Pace(double progress)
    {
        if (Settings.LoopKind == LoopKind.Yoyo && Pass % 2 == 1)
            progress = 1 - progress;

        return Settings.Curve?.At((float)progress) ?? Settings.Ease.At(progress);
    }

    /// <summary>Goes through all passes up to the present moment. Returns false if a callback has ended the tween.</summary>
    private bool Travel(TweenManner manner)
    {
        var (pass, progress) = Where();

        if (manner == TweenManner.Play && PassLength > 0)
        {
            while (Pass < pass)
            {
                Show(1, manner);

                if (!Call(null, manner) || !Call(Settings.Looped, manner))
                    return false;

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

            if (!Call(null, manner))
                return false;

            Turn(pass);
            manner = TweenManner.Silent;
        }

        Show(progress, manner);
        return Call(null, manner);
    }

    private (int Pass, double Progress) Where()
    {
        if (Time >= Length)
            return (Settings.Loops - 1, 1);

        if (PassLength <= 0)
            return (0, Time < Settings.Delay ? 0 : 1);

        var passes = SinceDelay / PassLength;
        var pass = (int)passes;
        return (pass, passes - pass);
    }
}
