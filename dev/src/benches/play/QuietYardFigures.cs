namespace Dev.Benches;

/// <summary>
/// Twenty seconds in which the player stands in the yard of the <see cref="NinthWave"/>. Only the frame that sends the publisher's
/// ping should leave garbage, and those in which a freezer rocket, which needs no enemy, fires or reloads.
/// </summary>
public static class QuietYardFigures
{
    private static readonly Lazy<Stretch> Stood = new(Play);

    [Figure("quiet-yard-garbage", "bytes/frame")]
    public static double Garbage() => Stood.Value.Garbage;

    [Figure("quiet-yard-frames-with-garbage", "of 1200")]
    public static double Littered() => Stood.Value.Frames.Count(frame => frame.Garbage > 0);

    private static Stretch Play()
    {
        using var yard = new NinthWave();
        yard.Game.Log.IsDrawn = false;
        yard.Game.Wait(seconds: 60);
        yard.Game.Log.IsDrawn = true;
        yard.Game.Wait(seconds: 8);
        return yard.Game.Wait(seconds: 20);
    }
}
