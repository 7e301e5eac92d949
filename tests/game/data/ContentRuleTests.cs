/*
 * Feeds deliberately faulty content to the game's content check and looks for the complaints it
 * must raise. Each test writes a small ContentFolder with several mistakes at once and passes it
 * to Refuse, which returns the message of the one exception. All complaints are gathered in that
 * message, one to a line, so a mistake must not hide the next. The tests search for single
 * complaints and do not compare the whole report, so small contents may lack other things as well.
 */
using Engine;
using Game.Entity;
using Tests.Content;

namespace Tests.Data;

public sealed class ContentRuleTests
{
    [Fact]
    public void A_character_that_zones_or_states_would_wait_for_in_vain_is_refused()
    {
        // The template has a body but no collider, both overlap views, which exclude each other,
        // and an animator without clips, so no attack or appearance event would ever be called.
        using var content = new ContentFolder()
            .With("templates/statue.json", """
                {
                  "CharacterController": {}, "Body": {}, "OverlapCharacterView": {}, "NewOverlapCharacterView": { "attackRadius": 1, "noticeRadius": 1 },
                  "Animator": {}, "AnimationEventsEnemyView": {},
                }
                """);

        var report = Refuse(content);

        Assert.Contains("statue needs exactly one collider", report);
        Assert.Contains("statue has both OverlapCharacterView and NewOverlapCharacterView", report);
        Assert.Contains("has no clip that calls CallAttackedEvent or CallAttackCompleteEvent or CallAppearedEvent", report);
    }

    [Fact]
    public void A_task_whose_target_is_not_in_its_scene_is_refused()
    {
        // Yard runs the tasks and can observe gate but not mast. Field does have an observer for
        // mast, but that does not help: a target must be in the scene whose controller gives the
        // task.
        using var content = new ContentFolder()
            .With("scenes.json", """{ "scenes": ["Yard", "Field"] }""")
            .With("scenes/Yard.json", """[{ "TaskController": { "taskContainer": "tasks" }, "TaskObserver": { "taskID": "gate" } }]""")
            .With("scenes/Field.json", """[{ "TaskObserver": { "taskID": "mast" } }]""")
            .With("data/tasks.json", """
                [
                  { "name": "gate", "TaskID": {} }, { "name": "mast", "TaskID": {} },
                  { "name": "mend", "RepairedTask": { "taskID": "gate" } }, { "name": "look", "InvestigateTask": { "taskID": "mast" } },
                  { "name": "defend", "DefendBaseTask": {} },
                  { "name": "tasks", "TaskContainer": { "defendTask": "defend", "tasks": ["mend", "look"] } },
                ]
                """);

        // Exactly one line may speak of a missing observer. A second would mean that gate was not
        // found, or that Field was checked although it has no TaskController.
        Assert.Contains("Yard has no TaskObserver for mast", Assert.Single(Refuse(content).Split('\n'), line => line.Contains("TaskObserver for")));
    }

    [Fact]
    public void A_list_of_scenes_that_would_break_saved_games_is_refused()
    {
        // Three mistakes in one list: it does not begin with the scenes that saves count on, Yard
        // has no SceneData although it is a scene, and Boot and Attic share the id boot.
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

        var report = Refuse(content);

        Assert.Contains("begin with the boot, the intro and the first level", report);
        Assert.Contains("lacks Yard", report);
        Assert.Contains("has Boot and Attic under the same id", report);
    }

    [Fact]
    public void Guards_that_saves_would_mix_up_and_enemies_that_would_not_get_over_the_fence_are_refused()
    {
        // The second spawner repeats the id of First and sends two enemies to the same point. Both
        // spawn points lie 9 ahead of the territory, but only Facing is turned by 180 degrees to
        // look back at it.
        using var content = new ContentFolder()
            .With("scenes.json", """{ "scenes": ["Yard"] }""")
            .With("data/enemies.json", """
                [
                  { "name": "short", "EnemyData": { "health": 1, "endDistance": 0.8, "attackDistance": 1.5, "fenceClimbOffset": 1 } },
                  { "name": "wave", "WaveSequenceData": {} },
                ]
                """)
            .With("scenes/Yard.json", """
                [
                  { "name": "First", "EnemyGroupSpawner": { "id": 1 } },
                  { "EnemyGroupSpawner": { "id": 1, "requests": [{ "enemyData": "short", "targetPoint": "First" }, { "enemyData": "short", "targetPoint": "First" }] } },
                  {
                    "Territory": { "startWaveTile": "First", "waves": [{ "levelData": "wave" }] },
                    "children": [{ "name": "Facing", "at": [0, 9], "turn": 180, "SpawnPoint": {} }, { "name": "Averted", "at": [3, 9], "SpawnPoint": {} }],
                  },
                ]
                """);

        var report = Refuse(content);

        Assert.Matches(@"Yard\.json:3: .*id: is also that of First", report);
        Assert.Matches(@"Yard\.json:3: .*requests: name a place twice", report);
        Assert.Matches(@"Yard\.json:5: .*spawnPoints: has Averted look away", report);
        // Facing is the counterexample: the rule has to name only the point that looks away.
        Assert.DoesNotContain("Facing", report);
        Assert.Matches(@"enemies\.json:2: .*fenceClimbOffset", report);
    }

    /// <summary>None of these fails while the game runs. It only lacks something, and a wave may never end.</summary>
    [Fact]
    public void What_the_game_would_silently_leave_out_is_refused()
    {
        // Each entry is valid by itself and fails only in its relation to another: a zombie type
        // without a pool, a resource outside the list, two drops for stage 2, three perks where 2
        // fit, and a task to destroy huts in a scene where nothing reports their destruction.
        using var content = new ContentFolder()
            .With("scenes.json", """{ "scenes": ["Yard"] }""")
            .With("scenes/Yard.json", """[{ "TaskController": { "taskContainer": "tasks" }, "TaskObserver": { "taskID": "huts" } }, { "PoolProvider": {} }]""")
            .With("data/things.json", """
                [
                  { "name": "giant", "EnemyData": { "type": "HugeZombie" } },
                  { "name": "coal", "ResourceData": { "id": 9 } },
                  { "name": "resources", "ResourcesDataConfig": { "resources": [] } },
                  { "name": "ruin", "DestructionSequence": { "levelOfDestruction": [{}, {}, {}] } },
                  { "name": "hut", "LootableData": { "destructionSequence": "ruin", "resources": [[2, ["coal", 1]], [1, ["coal", 2]], [2, ["coal", 3]]] } },
                  { "name": "luck", "Perk": {} },
                  { "name": "second", "CharacterLevel": { "level": 2, "perks": ["luck", "luck", "luck"] } },
                  { "name": "huts", "TaskID": {} },
                  { "name": "wreck huts", "DestroyObjectTask": { "taskID": "huts", "objToDestroyID": "huts" } },
                  { "name": "defend", "DefendBaseTask": {} },
                  { "name": "tasks", "TaskContainer": { "defendTask": "defend", "tasks": ["wreck huts"] } },
                ]
                """);

        var report = Refuse(content);

        Assert.Matches(@"Yard\.json:1: .*zombiePoolDatas: has no HugeZombie", report);
        Assert.Matches(@"things\.json:4: .*resources: lacks coal", report);
        Assert.Matches(@"things\.json:6: .*resources: has several drops for stage 2", report);
        Assert.Matches(@"things\.json:8: .*perks: are more than the 2", report);
        // The scene does have a TaskObserver for huts, so the complaint can only be about the
        // missing sender.
        Assert.Matches(@"things\.json:10: .*taskID: Yard has no LootableDestractSender for huts", report);
    }

    private static string Refuse(ContentFolder content)
    {
        // The content is read against the component types of the game's own assembly, so renaming
        // a type there makes these texts fail for another reason.
        using var world = new TestWorld(new WorldOptions { ContentFolder = content.Path, Assemblies = [typeof(CharacterController).Assembly] });
        // Fails if the check lets the content pass or throws any other type of exception, so a
        // crash is not taken for a refusal.
        return Assert.Throws<ContentException>(world.World.Content.Check).Message;
    }
}
