/*
 * Watches the range ring of a turret grow, sweep its sector and shrink. The tests take the
 * durations from the game's config, run the world to chosen moments, and read scale, sector and
 * the number of farewell callbacks. A full ring has a scale of 8.
 */
using Engine;
using Game.Config;
using Game.Entity;

namespace Tests.Character;

public sealed class VisionZoneTests : IDisposable
{
    private readonly TestWorld _world = new();
    private readonly VisionZoneController _range;
    private int _goodbyes;

    public VisionZoneTests()
    {
        _range = _world.World.Objects.Copy(_world.World.Templates.Get("turrets/range")).Get<VisionZoneController>()!;
        _world.Step();
    }

    private static TurretAnimationConfig Times => GameConfig.Instance.Turret.TurretAnimation;

    private float Scale => _range.Transform.LocalScale.X;

    private SceneObject Sector => _range.Object.Find("Sector")!;

    [Fact]
    public void A_demonstration_grows_sweeps_once_and_goes()
    {
        Assert.False(Sector.IsActive);
        _range.Demonstrate(() => _goodbyes++);

        _world.Run(Times.AppearZoneDuration + (Times.SectorRotationDuration / 2));
        Assert.True(Sector.IsActive);
        Assert.Equal(8, Scale, 0.01f);
        // Halfway through the sweep the sector should stand near 180 degrees; the wide range
        // allows for uneven turning.
        Assert.InRange(Sector.Transform.WorldAngles.Y, 90, 270);

        _world.Run((Times.SectorRotationDuration / 2) + Times.DisappearZoneDuration + 0.05f);
        Assert.Equal((0, false, 1), (Scale, Sector.IsActive, _goodbyes));
    }

    [Fact]
    public void Who_appears_again_meanwhile_stays()
    {
        _range.Appear();
        _world.Run(Times.AppearZoneDuration / 2);
        var half = Scale;
        _range.Disappear(() => _goodbyes++);
        _world.Run(Times.DisappearZoneDuration / 2);
        // It shrinks from the size it had reached, without first jumping to full.
        Assert.InRange(Scale, 0.01f, half);

        _range.Appear();
        _world.Run(1);
        // Appearing again drops the farewell of the interrupted disappearance, so the count stays
        // at 0.
        Assert.Equal((8, 0), (Scale, _goodbyes));

        // Here the callback itself switches the zone off, which happens only once the shrinking is
        // over.
        _range.Disappear(_range.Deactivate);
        _world.Run(Times.DisappearZoneDuration + 0.05f);
        Assert.False(_range.Object.IsActive);
    }

    public void Dispose() => _world.Dispose();
}
