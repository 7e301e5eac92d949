using System.Globalization;

namespace Game;

/// <summary>Measures how long the publisher's service can't be reached, and reports that when it answers again.</summary>
/// <param name="WaitForSecounds">Shorter pieces of time are not counted yet.</param>
internal sealed class VantrelOfflineManager(World world, float WaitForSecounds)
{
    /// <summary>Real seconds since which the time is not counted yet; 0 while no period is open.</summary>
    private double _startTime;

    private float Unreported
    {
        get => world.Preferences.GetFloat(VantrelKeys.OfflineTime);
        set
        {
            world.Preferences.SetFloat(VantrelKeys.OfflineTime, value);
            world.Preferences.Flush();
        }
    }

    /// <summary>Asks the service once a second, until the routine is stopped.</summary>
    public IEnumerator<Wait> Track()
    {
        while (true)
        {
            var askedAt = world.Time.RealNow;
            var time = VantrelServerManager.GetServerTime();
            yield return Wait.For(time);

            if (time.Result == VantrelServerManager.Offline)
                Count(askedAt);
            else
                Report();

            yield return Wait.RealSeconds(1);
        }
    }

    private void Count(double now)
    {
        if (_startTime == 0)
        {
            _startTime = world.Time.RealNow;
        }
        else if (now - _startTime >= WaitForSecounds)
        {
            Unreported += (float)(now - _startTime);
            _startTime = now;
        }
    }

    /// <summary>An outage too short to count leaves its period open, so the next one is measured from the earlier start.</summary>
    private void Report()
    {
        if (Unreported == 0)
            return;

        VantrelManager.SendEvent("offline_time", 0, 0, Math.Round(Unreported).ToString("0", CultureInfo.InvariantCulture));
        Unreported = 0;
        _startTime = 0;
    }
}
