namespace Dev.Benches;

/// <summary>What a stretch of play has cost.</summary>
/// <param name="Work">Processor time of all cores together, the player's thinking included.</param>
internal sealed record Stretch(List<FrameCost> Frames, TimeSpan Work)
{
    public double FramesPerSecond => 1000 / Frames.Average(frame => frame.Milliseconds);

    /// <summary>Milliseconds that 99 of 100 frames stay under.</summary>
    public double SlowFrame => Frames.Select(frame => frame.Milliseconds).Order().ElementAt(Frames.Count * 99 / 100);

    /// <summary>In milliseconds.</summary>
    public double WorkPerFrame => Work.TotalMilliseconds / Frames.Count;

    /// <summary>Bytes in the mean frame.</summary>
    public double Garbage => Frames.Average(frame => frame.Garbage);
}
