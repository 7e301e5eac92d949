/*
 * Gives the content check a character with three faults and expects one report that names each of
 * them.
 */
using Engine;
using Game.Entity;
using Tests.Content;

namespace Tests.Data;

public sealed class CharacterRuleTests
{
    [Fact]
    public void A_character_that_zones_or_states_would_wait_for_in_vain_is_refused()
    {
        // The statue has no collider at all, carries both overlap views at once, and its animator
        // has a layer without states, so no clip could ever make the calls that its enemy view
        // waits for.
        using var content = new ContentFolder()
            .With("animators/statue.json", """{ "layers": { "body": { "states": {} } } }""")
            .With("templates/statue.json", """
                {
                  "CharacterController": {}, "Body": {}, "OverlapCharacterView": {}, "NewOverlapCharacterView": { "attackRadius": 1, "noticeRadius": 1 },
                  "Animator": { "controller": "statue" }, "AnimationEventsEnemyView": {},
                }
                """);
        using var world = new TestWorld(new WorldOptions { ContentFolder = content.Path, Assemblies = [typeof(CharacterController).Assembly] });

        // Check must go on after the first fault, as all three are read from one message.
        var report = Assert.Throws<ContentException>(world.World.Content.Check).Message;

        Assert.Contains("statue needs exactly one collider", report);
        Assert.Contains("statue has both OverlapCharacterView and NewOverlapCharacterView", report);
        Assert.Contains("has no clip that calls CallAttackedEvent or CallAttackCompleteEvent or CallAppearedEvent", report);
    }
}
