using Dev.Journeys;

namespace Dev.Benches;

/// <summary>The journey's player in a window whose frames are logged.</summary>
internal sealed class Playback : IDisposable
{
    /// <summary>Seconds of play after which a wait is given up.</summary>
    private const double Patience = 20 * 60;

    public Playback(DataFolder files)
    {
        var options = new JourneyOptions();
        Session = new Session(options, files, new ManualWall(), seed: 1);
        Player = new Player(Session, new RandomSource(1), options);
        Log = new FrameLog(Session);
    }

    public Session Session { get; }

    public Player Player { get; }

    public FrameLog Log { get; }

    /// <summary>The HUD is up, and the joystick obeys.</summary>
    public static bool IsPlaying(World world) => world.Objects.Find<UISMController>() is { IsInGame: true } && Game.Events.InputEvents.IsInputOn();

    /// <summary>Lets him follow the tasks, and returns the frames that this took.</summary>
    public Stretch PlayUntil(Func<bool> condition) => Repeat(Player.Move, condition);

    public Stretch Play(float seconds) => PlayUntil(Passed(seconds));

    /// <summary>Lets him follow the tasks without pictures, which takes a twentieth of the time.</summary>
    public void SkipUntil(Func<bool> condition)
    {
        Log.IsDrawn = false;
        PlayUntil(condition);
        Log.IsDrawn = true;
    }

    /// <summary>Lets time pass with his hand off the screen.</summary>
    public Stretch WaitUntil(Func<bool> condition)
    {
        Player.Hand.LetGo();
        return Repeat(() => Session.Step(), condition);
    }

    public Stretch Wait(float seconds) => WaitUntil(Passed(seconds));

    public void Dispose()
    {
        Log.Dispose();
        Session.Dispose();
    }

    private Func<bool> Passed(float seconds)
    {
        var end = Session.Seconds + seconds;
        return () => Session.Seconds >= end;
    }

    private Stretch Repeat(Action move, Func<bool> until)
    {
        Log.Frames.Clear();
        var work = Environment.CpuUsage.TotalTime;

        for (var end = Session.Seconds + Patience; !until();)
        {
            if (Session.Seconds > end)
                throw new JourneyException($"The player is stuck. {Player.Describe()}");

            move();
        }

        return new Stretch([.. Log.Frames], Environment.CpuUsage.TotalTime - work);
    }
}
