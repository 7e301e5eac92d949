/*
 * Measures what 10,000 tweens or routines cost a frame. FrameWithTweens and FrameWithRoutines fill
 * a new world and return a delegate that steps it once, so the filling stays out of the figure.
 * TweenStart is the exception: its delegate starts the tweens too, because that is the cost it
 * wants.
 */
namespace Dev.Benches;

/// <summary>Whole frames of a world with nothing in it but tweens or routines.</summary>
public static class TimeFigures
{
    private const int Crowd = 10_000;
    private const float Frame = 1f / 60;

    [Figure("tweens-10000-frame", "ms")]
    public static double TweenFrame() => Measure.Milliseconds(FrameWithTweens());

    [Figure("tweens-10000-garbage", "bytes/frame")]
    public static double TweenGarbage() => Measure.Garbage(FrameWithTweens());

    [Figure("tweens-10000-start", "ms")]
    public static double TweenStart()
    {
        var world = new World();
        var transform = Place(world, "box").Transform;

        return Measure.Milliseconds(() =>
        {
            for (var i = 0; i < Crowd; i++)
                transform.TweenLocalX(1, 0).Ease(Ease.OutBack);

            // This step is part of each run, so the figure holds one frame on top of the 10,000
            // starts.
            world.Step(Frame);
        });
    }

    /// <summary>
    /// A million seconds is more than eleven days of play, so no routine wakes while the frames are
    /// measured.
    /// </summary>
    [Figure("routines-10000-waiting-frame", "ms")]
    public static double WaitingRoutines() => Measure.Milliseconds(FrameWithRoutines(Wait.Seconds(1e6f)));

    [Figure("routines-10000-stepping-frame", "ms")]
    public static double SteppingRoutines() => Measure.Milliseconds(FrameWithRoutines(Wait.NextFrame));

    [Figure("routines-10000-garbage", "bytes/frame")]
    public static double RoutineGarbage() => Measure.Garbage(FrameWithRoutines(Wait.NextFrame));

    private static Action FrameWithTweens()
    {
        var world = new World();

        // Each tween has an object of its own. Durations go from 0.5 to 1.49 in steps of 0.01, a
        // hundred tweens for each, which keeps them from all turning round in the same frame.
        for (var i = 0; i < Crowd; i++)
            Place(world, "box").Transform.TweenLocalPosition(Vector3.One, 0.5f + (i % 100 * 0.01f)).Loops(-1, LoopKind.Yoyo);

        return () => world.Step(Frame);
    }

    private static Action FrameWithRoutines(Wait wait)
    {
        var world = new World();
        var owner = Place(world, "owner").Add<Owner>();

        for (var i = 0; i < Crowd; i++)
            owner.Run(Loop());

        return () => world.Step(Frame);

        // Each call makes a separate iterator over the same wait. It never finishes, so the crowd
        // stays at full size however many frames are measured.
        IEnumerator<Wait> Loop()
        {
            while (true)
                yield return wait;
        }
    }

    private static SceneObject Place(World world, string name)
    {
        var placed = new SceneObject(world, name);
        world.Objects.Place(placed);
        return placed;
    }

    private sealed class Owner : Component;
}
