namespace Engine;

/// <summary>A moment of a sequence at which it calls back.</summary>
internal sealed class Moment : RunningTween
{
    public Action? Callback { get; set; }

    public override double PassLength => 0;

    public override void Clear()
    {
        base.Clear();
        Callback = null;
    }

    public override void MoveTo(double time, TweenManner manner)
    {
        var wasReached = Time >= 0;
        var isReached = time >= 0;
        Time = time;

        // It is also called when the sequence plays backwards, except where the sequence turns round.
        if (isReached != wasReached && (isReached || (Start > 0 && Start < Sequence!.PassLength)))
            Call(Callback, manner);
    }

    public override void Shift(double passes) { }

    protected override void Begin() { }

    protected override void Show(double progress, TweenManner manner) { }
}
