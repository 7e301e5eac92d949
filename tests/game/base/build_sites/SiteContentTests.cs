/*
 * Checks that the content check refuses faulty data and templates with a message a content author
 * can act on. Small faults are tried in a folder that holds a single file, while faults that show
 * up between the objects of a scene are added on top of the game's own content. Both ways load a
 * TestWorld, run Content.Check and read the message of the ContentException it throws.
 */
using Engine;
using Game.Entity;
using Tests.Content;

namespace Tests.Base;

public sealed class SiteContentTests
{
    /// <summary>
    /// The columns are the file to write, its text, the field the message has to name and a part of
    /// the complaint. A row may break further rules as well, since other lines in the report are
    /// ignored.
    /// </summary>
    [Theory]
    [InlineData("data/sites.json", """{ "TurretBuildData": { "id": 1 } }""", "turretDatas", "has to offer a turret")]
    [InlineData("data/sites.json", """
        [
          { "name": "site", "TurretBuildData": { "id": 1, "turretDatas": ["colt"] } },
          { "name": "colt", "BuyColtTurretData": {} },
        ]
        """, "previewTurret", "needs a PreviewObjectController")]
    [InlineData("data/sites.json", """
        [
          { "name": "site", "TurretBuildData": { "id": 1, "build": { "resources": [["wood", 1], ["wood", 2]] } } },
          { "name": "wood", "ResourceData": {} },
        ]
        """, "resources", "names a resource twice")]
    [InlineData("templates/site.json", """
        { "PreviewsUpgradePointView": { "previewPoint": "Point", "turretOrientation": "Point" }, "children": [{ "name": "Point", "at": [1, 0] }] }
        """, "turretOrientation", "at the origin of a parent")]
    [InlineData("templates/ghost.json", """{ "PreviewObjectController": {}, "TurretEventPreviewObjectView": {} }""", "views", "calls Claimed")]
    [InlineData("data/sites.json", """
        [
          { "name": "site", "TurretBuildData": { "id": 1, "turretDatas": ["colt"] } },
          { "name": "colt", "BuyColtTurretData": {} },
        ]
        """, ".turret:", "needs a ColtTurretController")]
    [InlineData("data/gates.json", """
        [
          { "name": "gate", "RepairableData": { "resources": [["wood", 1], ["wood", 2]] } },
          { "name": "wood", "ResourceData": {} },
        ]
        """, "resources", "names a resource twice")]
    [InlineData("data/lootables.json", """{ "LootableData": { "health": 10 } }""", "resources", "at least one drop")]
    [InlineData("data/crafts.json", """{ "CraftData": { "id": 1 } }""", "craftCondition", "above 0")]
    [InlineData("templates/wheel.json", """{ "WeaponProgressUIController": { "inspector": { "positionPresets": [[0, 0, 1]] } } }""", "positionPresets", "from -1")]
    public void Content_that_would_stick_is_refused_with_file_and_field(string file, string text, string field, string problem)
    {
        using var content = new ContentFolder().With(file, text);

        // File, field and problem have to stand in one line of the report. Found in separate
        // lines, they could belong to different faults.
        Assert.Contains(Refuse(content).Split('\n'), line => line.StartsWith(file) && line.Contains(field) && line.Contains(problem));
    }

    /// <summary>These rules compare whole scenes, so the faults are added to the game's own content.</summary>
    [Fact]
    public void Sites_stations_and_gates_that_do_not_fit_their_screens_are_refused()
    {
        // The gate asks for three resources where the screen has 2 windows. The scene places the
        // same site twice, so both have one ID, and the workshops twice, which doubles their
        // stations.
        using var extra = new ContentFolder()
            .With("data/odd.json", """
                [
                  { "name": "dear_gate", "RepairableData": { "resources": [["wood", 1], ["iron", 1], ["glass", 1]] } },
                ]
                """)
            .With("scenes/Odd.json", """
                [
                  { "template": "sites/build_site" }, { "template": "sites/build_site" },
                  { "template": "level/workshops" }, { "template": "level/workshops" },
                ]
                """);
        using var world = new TestWorld(DevWorld.Options with { ExtraContentFolder = extra.Path });

        var report = Assert.Throws<ContentException>(world.World.Content.Check).Message;

        Assert.Matches(@"odd\.json:2: .*resources: are more than the 2 windows", report);
        Assert.Matches(@"build_sites\.json:\d+: .*turretDatas: has to list 0 kinds, .* in Odd", report);
        Assert.Matches("Odd: .* would share one record", report);
        // The scene brings no canvas of its own, so it misses the required one; the expected 0
        // kinds above comes from the same scene.
        Assert.Matches("Odd: has build sites, so it needs exactly one TurretCanvasController", report);
        Assert.Matches("CraftController.*is a second station", report);
    }

    /// <summary>
    /// Loads the folder as the whole content, with the game's assembly supplying the component
    /// types that the texts name. It fails the test if the check passes, because Assert.Throws
    /// needs the exception.
    /// </summary>
    private static string Refuse(ContentFolder content)
    {
        using var world = new TestWorld(new WorldOptions { ContentFolder = content.Path, Assemblies = [typeof(UpgradePointController).Assembly] });
        return Assert.Throws<ContentException>(world.World.Content.Check).Message;
    }
}
