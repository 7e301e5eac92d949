/*
 * Feeds the content check a list of scenes with three mistakes and expects a single report that
 * names them all.
 */
using Engine;
using Game.Core;
using Tests.Content;

namespace Tests.Core;

public sealed class SceneOrderTests
{
    [Fact]
    public void A_list_of_scenes_that_would_break_saved_games_is_refused()
    {
        // The list goes from boot straight to attic, so it does not begin as it must. Yard is a
        // scene without an entry in the data, and attic repeats the id of boot.
        using var content = new ContentFolder()
            .With("scenes.json", """{ "scenes": ["Boot", "Yard"] }""")
            .With("scenes/Boot.json", "[]")
            .With("scenes/Yard.json", "[]")
            .With("data/scenes.json", """
                [
                  { "name": "boot", "SceneData": { "id": "boot", "sceneName": "Boot" } },
                  { "name": "attic", "SceneData": { "id": "boot", "sceneName": "Attic" } },
                  { "name": "all", "AllSceneData": { "allSceneDatas": ["boot", "attic"] } },
                ]
                """);
        using var world = new TestWorld(new WorldOptions { ContentFolder = content.Path, Assemblies = [typeof(SceneOrderRule).Assembly] });

        // Check throws one exception for all mistakes together, so the three texts are sought in
        // the same message.
        var report = Assert.Throws<ContentException>(world.World.Content.Check).Message;

        Assert.Contains("begin with the boot, the intro and the first level", report);
        Assert.Contains("lacks Yard", report);
        Assert.Contains("has Boot and Attic under the same id", report);
    }
}
