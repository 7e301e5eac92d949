using Dev.Journeys;

namespace Dev.Benches;

/// <summary>What the process holds in a whole journey in a window, which is drawn once for each second of play.</summary>
public static class MemoryFigures
{
    /// <summary>Drawing every frame of the journey would take an hour.</summary>
    private const int FramesPerPicture = 30;

    private static readonly Lazy<List<double>> Megabytes = new(Play);

    /// <summary>At the last picture, on the jetty.</summary>
    [Figure("journey-memory", "MB", IsLong = true)]
    public static double Last() => Megabytes.Value[^1];

    [Figure("journey-memory-most", "MB", IsLong = true)]
    public static double Most() => Megabytes.Value.Max();

    private static List<double> Play()
    {
        var journey = new Journey(new JourneyOptions(), TextWriter.Null);
        var megabytes = new List<double>();

        journey.Started += session =>
        {
            var window = UsualStart.Open(session.World);

            session.World.Draw = world =>
            {
                if (world.Time.Frame % FramesPerPicture != 0)
                    return;

                window.Draw();
                megabytes.Add(Environment.WorkingSet / 1e6);
            };
        };

        journey.Play();
        return megabytes;
    }
}
