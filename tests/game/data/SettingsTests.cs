/*
 * Checks how settings reach the game and how faulty content is reported. The tests write small
 * JSON files into a ContentFolder, open a world on them and compare the whole text of the
 * exception that Content.Check throws: a header with the count, then one line for each mistake
 * with its file, line, path and reason. The expected line numbers count from the top of each JSON
 * text, so a line break added there changes the report.
 */
using System.Reflection;
using Engine;
using Game.Config;
using Tests.Content;

namespace Tests.Data;

public sealed class SettingsTests
{
    [Fact]
    public void A_setting_is_read_by_its_path_and_belongs_to_the_running_world()
    {
        using var world = new TestWorld();
        var first = GameConfig.Instance;
        Assert.Same(first, GameConfig.Instance);
        Assert.True(GameConfig.Instance.Character.Motion.MotionSpeed > 0);
        // The setting has to refer to the very object that the world holds for this asset, not to
        // an equal one.
        Assert.Same(world.World.Assets.Get<Game.Data.ResourceData>("wood"), GameConfig.Instance.ResourceData.Resources[0]);

        // The first world is still open, yet Instance now belongs to the newer one.
        using var next = new TestWorld();
        Assert.NotSame(first, GameConfig.Instance);
    }

    [Fact]
    public void Without_settings_the_log_says_so()
    {
        using var content = new ContentFolder();
        // Declared after the folder and so disposed before it, as using declarations end in
        // reverse order: the folder outlives the world that reads it.
        using var world = Open(content);

        // No file was added to the folder, so reading Instance gives null and leaves one entry in
        // the log.
        Assert.Null(GameConfig.Instance);
        Assert.Equal("There are no objects of type Game.Config.GameConfig", Assert.Single(world.Logged).Text);
    }

    [Fact]
    public void Values_that_are_missing_or_would_break_the_game_are_named()
    {
        using var content = new ContentFolder()
            .With("data/input.json", """
                { "InputConfig": {
                  "blindZone": 12,
                  "sensitivityLimit": 0,
                } }
                """)
            .With("data/camera.json", """
                { "CameraConfig": {
                  "general": { "fovTransitionDuration": 1, "fovTransitionCurve": "Linear" },
                  "stayCameraConfig": { "followTargetSpeed": 3 },
                  "moveCameraConfig": { "followingSpeed": 6 },
                  "taskObserveCamera": { "observeDuration": 1, "observeDurationLimits": [1, 2], "observeDurationPerDistance": 0, "observeCurve": "Linear" },
                } }
                """)
            .With("data/tree.json", """{ "DestructionSequence": [] }""")
            .With("data/weapon.json", """{ "WeaponConfig": { "levelWeaponContainer": [] } }""")
            .With("data/mine.json", """
                { "BallisticMinesBulletData": {
                  "explosionCooldown": 2,
                  "lifeTimeOverDelay": 1 } }
                """)
            .With("data/trade.json", """
                { "TradeData": {
                  "outResource": { "capacity": -20 },
                  "tradeTime": { "minutes": -5 } } }
                """)
            .With("data/wave.json", """
                { "WaveSequenceData": { "waveCondition": {
                  "enemyWaves": [[[], 2, 4]] } } }
                """);
        using var world = Open(content);

        // Check gathers the mistakes before it throws, so one exception carries all 11 lines after
        // the header.
        var report = Assert.Throws<ContentException>(world.World.Content.Check).Message.Split('\n');

        // The report is ordered by file path and not by the order in which the files were added:
        // camera comes before input.
        Assert.Equal(
        [
            "The content has 11 mistakes:",
            "data/camera.json:4: CameraConfig.moveCameraConfig: curve is left out.",
            "data/input.json:1: InputConfig.sensitivity: has to be above 0, or nobody can move.",
            "data/input.json:1: InputConfig.sensitivity: is left out.",
            "data/input.json:3: InputConfig.sensitivityLimit: has to be above 0, or nobody can move.",
            "data/mine.json:3: BallisticMinesBulletData.lifeTimeOverDelay: has to be at least as long as the explosion's cooldown, or the mine is gone before it bursts.",
            "data/trade.json:2: TradeData.outResource.capacity: can't be below 0.",
            "data/trade.json:2: TradeData.outResource.data: ResourceCapacity needs a ResourceData here.",
            "data/trade.json:3: TradeData.tradeTime.minutes: can't be below 0.",
            "data/tree.json:1: DestructionSequence.levelOfDestruction: nothing is shown at 0, 1, 2 per cent of health. The ranges have to cover 0 to 100.",
            "data/wave.json:2: WaveSequenceData.waveCondition.enemyWaves: have to bring an enemy, or nobody can win them.",
            "data/weapon.json:1: WeaponConfig.levelWeaponContainer: has to hold each level once, from 1 on: upgrades end at the first that is missing.",
        ], report);
    }

    [Fact]
    public void Rules_find_what_only_fails_when_assets_meet()
    {
        using var content = new ContentFolder()
            .With("layers.json", """{ "Enemy": [], "AwaitEnemy": [] }""")
            .With("data/trades.json", """
                [
                  { "name": "left", "TradeData": { "id": 1 } },
                  { "name": "right", "TradeData": { "id": 1 } },
                ]
                """)
            .With("data/missile.json", """{ "MissileBulletData": { "damageLayer": ["Enemy", "AwaitEnemy"] } }""")
            .With("data/pool.json", """{ "MissileBulletPoolData": { "expandCount": 1 } }""");
        using var world = Open(content);

        var report = Assert.Throws<ContentException>(world.World.Content.Check).Message.Split('\n');

        Assert.Equal(
        [
            "The content has 5 mistakes:",
            "data/missile.json:1: MissileBulletData.damageLayer: must not contain AwaitEnemy: an attack can't be won if somebody dies before it begins.",
            "data/pool.json:1: MissileBulletPoolData.spawnable: MissileBulletPoolData needs a MissileBulletController here.",
            "data/trades.json:2: left.TradeData.outResource.data: ResourceCapacity needs a ResourceData here.",
            "data/trades.json:3: right.TradeData.id: left has 1 already. Saved games would mix them up: choose another number.",
            "data/trades.json:3: right.TradeData.outResource.data: ResourceCapacity needs a ResourceData here.",
        ], report);
    }

    /// <summary>
    /// Opening a world does not throw for faulty content: the mistakes surface when a test calls
    /// Check.
    /// </summary>
    private static TestWorld Open(ContentFolder content) =>
        new(new WorldOptions { ContentFolder = content.Path, Assemblies = [Assembly.Load("Game")], Seed = 1 });
}
