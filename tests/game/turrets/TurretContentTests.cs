/*
 * Checks the shipped turret data and the refusal of bad data. The first test walks over the real
 * content. The other two give Refuse a JSON text that takes real templates and spoils single
 * values, and search the message of the ContentException it returns. The patterns name the line of
 * an entry, so the layout of each JSON text is part of its test.
 */
using Engine;
using Game.Data;
using Tests.Content;

namespace Tests.Turrets;

public sealed class TurretContentTests
{
    /// <summary>An advert brings the same turret as no advert.</summary>
    [Fact]
    public void Cards_promise_damage_where_it_is_dealt_and_nothing_more_for_an_advert()
    {
        using var world = new TestWorld();

        Assert.All(world.World.Assets.All<BaseTurretData>(), kind =>
        {
            // Damage on the card has to be above zero exactly when at least one level deals
            // damage, so a turret that only supports others must show none.
            Assert.Equal(kind.Levels.Any(level => level.Attack.Damage > 0), kind.Damage.X > 0);
            Assert.Equal((kind.Damage.X, kind.Speed.X), (kind.Damage.Y, kind.Speed.Y));
        });
    }

    [Fact]
    public void Levels_that_do_not_fit_their_template_are_refused_with_file_and_field()
    {
        var report = Refuse("""
            [
              { "name": "odd_gun", "template": "machine_gun", "BuyMachineGunTurretData": { "upgrades": ["machine_gun_1", "odd_gun_2"] } },
              { "name": "odd_gun_2", "template": "machine_gun_2", "MachinegunTurretData": { "reload": { "ammoCapacity": 40 }, "overlap": { "overlapRadius": 30 } } },
              { "name": "odd_laser", "template": "laser", "BuyLaserTurretData": { "upgrades": ["odd_laser_1"] } },
              { "name": "odd_laser_1", "template": "laser_1", "LazerTurretData": { "reload": { "ammoWasteCount": 0 } } },
            ]
            """);

        // A dot does not match a line break, so place and field have to stand in the same line of
        // the report.
        Assert.Matches(@"odd\.json:3: .*reload\.ammoCapacity: has to be 30", report);
        Assert.Matches(@"odd\.json:3: .*overlap\.overlapRadius: is more than", report);
        Assert.Matches(@"odd\.json:5: .*reload\.ammoWasteCount", report);
    }

    [Fact]
    public void Values_with_which_a_turret_never_hurts_are_refused_with_file_and_field()
    {
        var report = Refuse("""
            [
              { "name": "blind", "template": "mortar_1", "BallisticTurretData": { "overlap": { "blindZone": 100, "targetLayer": [] }, "rotation": { "speed": 0 } } },
              { "name": "thin", "template": "gas_launcher_1", "GasLauncherTurretData": { "gasLauncher": { "areaLifetime": 1.5 } } },
              { "name": "short", "template": "flamethrower_1", "FlamethrowerTurretData": { "flamethrower": { "damageOverlapDistanceOffset": 4 } } },
            ]
            """);

        // One entry has three faults, and each must be reported; the check may not stop at the
        // first.
        Assert.All(["overlap.blindZone", "overlap.targetLayer", "rotation.speed"], field => Assert.Matches($@"odd\.json:2: .*{field}", report));
        Assert.Matches(@"odd\.json:3: .*areaLifetime", report);
        Assert.Matches(@"odd\.json:4: .*damageOverlapDistanceOffset", report);
    }

    /// <summary>The game's content with one more data file.</summary>
    private static string Refuse(string data)
    {
        // Disposal runs in reverse order, so the folder outlives the world that reads it.
        using var extra = new ContentFolder().With("data/odd.json", data);
        using var world = new TestWorld(DevWorld.Options with { ExtraContentFolder = extra.Path });
        // Only Check may throw: creating the world with the bad file has to succeed.
        return Assert.Throws<ContentException>(world.World.Content.Check).Message;
    }
}
