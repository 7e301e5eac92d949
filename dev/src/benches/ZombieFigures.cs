namespace Dev.Benches;

/// <summary>500 zombies in the yard of the siege. All of the game is at work but the picture.</summary>
public static class ZombieFigures
{
    private const int Crowd = 500;

    /// <summary>While they climb, walk, attack, are hit and die.</summary>
    [Figure("zombies-500-frame", "ms")]
    public static double Time() => Measure.Milliseconds(new Siege(secondsPerShot: 0.1f, settledAfter: 30).PlayFrame);

    /// <summary>Once all enemies strike at the motorbike, or wait for room.</summary>
    [Figure("zombies-500-garbage", "bytes/frame")]
    public static double Garbage() => Measure.Garbage(new Siege(secondsPerShot: 1e6f, settledAfter: 180).PlayFrame);

    private sealed class Siege
    {
        private readonly World _world = GameSetup.Start("siege", static world => world.Objects.Find<EndlessWave>() is { IsRunning: true });

        public Siege(float secondsPerShot, float settledAfter)
        {
            var wave = _world.Objects.Find<EndlessWave>()!;
            (wave.Crowd, wave.SecondsPerEnemy) = (Crowd, GameSetup.Frame);
            _world.Objects.Find<TurretShuffle>()!.Object.DestroyNow();
            _world.Objects.Find<Hail>()!.SecondsPerShot = secondsPerShot;
            _world.Objects.Find<CharacterController>()!.Object.SetActive(false);
            _world.StepUntil(() => wave.Present.Count() >= Crowd && _world.Time.Now >= settledAfter);
        }

        public void PlayFrame() => _world.Step(GameSetup.Frame);
    }
}
