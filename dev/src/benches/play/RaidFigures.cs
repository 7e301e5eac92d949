using Dev.Journeys;

namespace Dev.Benches;

/// <summary>
/// The first raid in a window: the wait from the frame that leaves one scene, once the film is over, to the first in which the
/// player can walk in the other.
/// </summary>
public static class RaidFigures
{
    private static readonly Lazy<(double In, double Out)> Seconds = new(Play);

    [Figure("raid-in", "s")]
    public static double In() => Seconds.Value.In;

    [Figure("raid-out", "s")]
    public static double Out() => Seconds.Value.Out;

    private static (double, double) Play()
    {
        using var save = new LateSave(LateSave.FirstRaid);
        using var game = new Playback(save.Files);
        game.WaitUntil(() => Playback.IsPlaying(game.Session.World));
        game.Session.World.Scenes.Loaded += _ => game.Log.IsDrawn = true;
        return (Travel(game), Travel(game));
    }

    private static double Travel(Playback game)
    {
        var scene = game.Session.Scene;

        // The way to the helicopter takes minutes, and needs no pictures.
        game.Log.IsDrawn = false;
        var loading = game.PlayUntil(() => game.Session.Scene != scene).Frames.Skip(10).SkipWhile(frame => !frame.ChangesScene);
        var arriving = game.WaitUntil(() => Playback.IsPlaying(game.Session.World)).Frames;

        // A frame that is done early waits for the screen.
        return loading.Concat(arriving).Sum(frame => Math.Max(frame.Milliseconds / 1000, Session.Frame));
    }
}
