using Dev.Journeys;

namespace Dev.Benches;

public static class MemoryFigures
{
    /// <summary>Drawing every frame of the journey would take an hour.</summary>
    private const int FramesPerPicture = 30;

    /// <summary>The most that the process holds during a whole journey in a window, which is drawn once for each second of play.</summary>
    [Figure("journey-memory", "MB", IsLong = true)]
    public static double Memory()
    {
        var journey = new Journey(new JourneyOptions(), TextWriter.Null);
        var most = 0L;

        journey.Started += session =>
        {
            session.World.Sound.OpenSpeakers();
            WarmUp.Begin(session.World);
            session.World.Content.Check();
            var window = new StillWindow(session.World, 1280, 720);
            session.World.Draw = world =>
            {
                if (world.Time.Frame % FramesPerPicture != 0)
                    return;

                window.Draw();
                most = Math.Max(most, Environment.WorkingSet);
            };
        };

        journey.Play();
        return most / 1e6;
    }
}
