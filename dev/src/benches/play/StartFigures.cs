using System.Diagnostics;

namespace Dev.Benches;

/// <summary>From the start of the process to the first frame in which the player can walk, with the save of the last task.</summary>
public static class StartFigures
{
    private const string Signal = "playing";

    /// <summary>The median of five starts.</summary>
    [Figure("start-to-playing", "s")]
    public static double Start() => Enumerable.Range(0, 5).Select(_ => TimeStart()).Order().ElementAt(2);

    /// <summary>The timed process: the game as its own program starts it, which says when it can be played.</summary>
    internal static int Play(string[] arguments) => GameWindow.Run(
        "Starting",
        arguments,
        basis: new WorldOptions { Assemblies = [typeof(GameStatics).Assembly] },
        onCreated: Watch);

    private static void Watch(World world)
    {
        UsualStart.KeepMediumQuality(world);

        world.Scenes.Loaded += _ =>
        {
            if (world.Objects.Find<UISMController>() is { } screens)
                world.Routines.Start(screens, Announce(world));
        };
    }

    private static IEnumerator<Wait> Announce(World world)
    {
        yield return Wait.Until(() => Playback.IsPlaying(world));
        yield return Wait.NextFrame;
        Console.WriteLine(Signal);
    }

    private static double TimeStart()
    {
        using var save = new LateSave(LateSave.LastTask);
        var clock = Stopwatch.StartNew();
        using var game = DevProgram.Start(capturesOutput: true, "start", "--size", "1280x720", "--data", save.Files.Path!);

        while ((game.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The game ended before it could be played.")) != Signal)
        {
        }

        clock.Stop();
        game.Kill();
        game.WaitForExit();
        return clock.Elapsed.TotalSeconds;
    }
}
