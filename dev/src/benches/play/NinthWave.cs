namespace Dev.Benches;

/// <summary>
/// The yard before the ninth wave, in a window at sixty steps a second: a thunderstorm, three companions, six turrets of level 3, and the
/// journey's player.
/// </summary>
internal sealed class NinthWave : IDisposable
{
    private const int Thunderstorm = 2;

    /// <summary>More than any wave asks for, so that the player goes straight to the horn.</summary>
    private const int Power = 999;

    private readonly LateSave _save = new(LateSave.NinthWave, static (world, saved) =>
    {
        new WeatherSave(world.Preferences).SaveCurrentWeather(Thunderstorm);
        saved.General.CharacterPowerValue = Power;
        saved.Turret.turretSaveUnits.ForEach(static site => (site.ProgressType, site.UpgradeIndex) = (TurretProgressType.Complete, 2));
    });

    public NinthWave()
    {
        Game = new Playback(_save.Files);
        Game.Log.Cuts = 2;
        Game.WaitUntil(() => Playback.IsPlaying(Game.Session.World));
    }

    public Playback Game { get; }

    public bool IsOn => Game.Player.Fighter.IsWave;

    public void Dispose()
    {
        Game.Dispose();
        _save.Dispose();
    }
}
