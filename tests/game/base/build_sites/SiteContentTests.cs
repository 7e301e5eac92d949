using Engine;
using Game.Entity;
using Tests.Content;

namespace Tests.Base;

public sealed class SiteContentTests
{
    [Theory]
    [InlineData("data/sites.json", """{ "TurretBuildData": { "id": 1 } }""", "turretDatas", "has to offer a turret")]
    [InlineData("data/sites.json", """
        [
          { "name": "site", "TurretBuildData": { "id": 1, "turretDatas": ["colt"] } },
          { "name": "colt", "BuyColtTurretData": {} },
        ]
        """, "previewTurret", "because site offers this kind")]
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
    public void A_site_that_would_stick_is_refused_with_file_and_field(string file, string text, string field, string problem)
    {
        using var content = new ContentFolder().With(file, text);

        Assert.Contains(Refuse(content).Split('\n'), line => line.StartsWith(file) && line.Contains(field) && line.Contains(problem));
    }

    private static string Refuse(ContentFolder content)
    {
        using var world = new TestWorld(new WorldOptions { ContentFolder = content.Path, Assemblies = [typeof(UpgradePointController).Assembly] });
        return Assert.Throws<ContentException>(world.World.Content.Check).Message;
    }
}
