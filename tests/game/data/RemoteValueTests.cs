/*
 * Feeds JSON texts to GameConfig.Instance.JsonRemotes and reads the results from the assets of a
 * TestWorld, without a running game. Receive puts a config into VantrelManager.remoteConfig, where
 * the Write methods find their text, so it has to come first. The Read methods go the other way
 * and log an export, which one test edits and sends back. Writing changes the loaded assets
 * themselves, so the tests note old values beforehand.
 */
using Engine;
using Game;
using Game.Config;
using Game.Data;

namespace Tests.Data;

public sealed class RemoteValueTests : IDisposable
{
    private readonly TestWorld _world = new();

    [Fact]
    public void Companions_take_new_values_level_by_level()
    {
        // The items of the text are matched by position across companions: Rowan has three levels,
        // so the fourth item, at index 3, is Skyler's first.
        List<NPCUpgradeData> levels = [.. Get<NPCData>("rowan").Upgrades, .. Get<NPCData>("skyler").Upgrades];
        // Item 1 has a negative health and item 2 is empty, so those levels must stay as they
        // were, like the ones after the end of the text.
        var untouched = levels.Where((_, index) => index is not (0 or 3)).ToList();
        var before = untouched.ConvertAll(level => (level.Health, level.Damage));
        Receive(new RemoteGameConfig
        {
            NPC = """{"_npcRemotes":[{"_health":500,"_damage":7,"_recoveryTimer":{"_seconds":9}},{"_health":-1},{},{"_health":600}]}""",
        });

        GameConfig.Instance.JsonRemotes.WriteJsonRemotes();

        Assert.Equal((500, 7, TimeSpan.FromSeconds(9), 600), (levels[0].Health, levels[0].Damage, levels[0].RecoveryTime, levels[3].Health));
        Assert.Equal(before, untouched.ConvertAll(level => (level.Health, level.Damage)));
        Assert.Collection(_world.Logged, entry => Assert.Contains("negative", entry.Text), entry => Assert.Contains("no health", entry.Text));
    }

    [Fact]
    public void Unknown_keys_are_ignored_and_a_null_item_leaves_its_level_alone()
    {
        var levels = Get<NPCData>("rowan").Upgrades;
        var (first, third) = (levels[0].Health, levels[2].Health);
        // Null keeps the place of the first level, so 500 goes to the second; the third has no
        // item at all. The log gets a single entry for this, and none for the unknown keys.
        Receive(new RemoteGameConfig { NPC = """{"version":3,"note":{"by":"Ann"},"_npcRemotes":[null,{"_health":500,"_mood":"good"}]}""" });

        GameConfig.Instance.JsonRemotes.WriteNPCJson();

        Assert.Equal([first, 500, third], levels.Select(level => level.Health));
        Assert.Contains("have nothing for", Assert.Single(_world.Logged).Text);
    }

    /// <summary>
    /// No text, an empty one and an empty object pass silently. A text cut short or a value of the
    /// wrong type counts as one error, and the level keeps its health in either case.
    /// </summary>
    [Theory]
    [InlineData(null, 0)]
    [InlineData("", 0)]
    [InlineData("{}", 0)]
    [InlineData("""{"_npcRemotes":[{"_health":""", 1)]
    [InlineData("""{"_npcRemotes":"none"}""", 1)]
    public void A_text_without_values_changes_nothing(string? text, int errors)
    {
        var level = Get<NPCData>("rowan").Upgrades[0];
        var health = level.Health;
        Receive(new RemoteGameConfig { NPC = text });

        GameConfig.Instance.JsonRemotes.WriteNPCJson();

        Assert.Equal(health, level.Health);
        Assert.Equal(errors, _world.World.Log.ErrorCount);
    }

    [Fact]
    public void What_was_exported_can_come_back()
    {
        var remotes = GameConfig.Instance.JsonRemotes;
        var site = Get<TurretBuildData>("site_1");
        var colt = Get<ColtTurretData>("colt_1");
        var wave = Get<WaveSequenceData>("wave_1");
        var (price, seconds, enemies) = (site.Resources[0].Capacity, site.Duration, wave.GeneralWaveCapacity);
        var (attack, overlap, reload) = (colt.Attack, colt.Overlap, colt.Reload);

        remotes.ReadTurretBuildJson();
        remotes.ReadColtJson();
        remotes.ReadWavesJson();
        // The log has the exports in the order of the Read calls above.
        var (sites, colts, waves) = (_world.Logged[0].Text, _world.Logged[1].Text, _world.Logged[2].Text);
        // Price and damage are changed to prove that the texts are applied; the waves go back as
        // they came, to prove that nothing is lost.
        Receive(new RemoteGameConfig
        {
            TurretBuilds = sites.Replace($"\"_capacity\":{price}", "\"_capacity\":1021"),
            ColtTurrets = colts.Replace($"<Damage>k__BackingField\":{attack.Damage}", "<Damage>k__BackingField\":1010"),
            Waves = waves,
        });
        remotes.WriteTurretBuildJson();
        remotes.WriteColtJson();
        remotes.WriteWavesJson();

        // Beside the new price, the link to the wood asset and the perk flag must survive the trip
        // through text.
        Assert.Equal(new ResourceCapacity(Get<ResourceData>("wood"), 1021, isPerkAffect: true), Assert.Single(site.Resources));
        Assert.Equal(seconds, site.Duration);
        Assert.Equal((1010, overlap, reload), (colt.Attack.Damage, colt.Overlap, colt.Reload));
        Assert.Equal(enemies, wave.GeneralWaveCapacity);
        Assert.Equal(0, _world.World.Log.ErrorCount);
    }

    [Fact]
    public void A_turret_takes_its_own_block_only_from_its_own_kind()
    {
        var colt = Get<ColtTurretData>("colt_1");
        var laser = Get<LazerTurretData>("laser_3");
        var block = colt.Colt;

        // A colt given the values of a laser takes the shared ones, attack and reload, but keeps
        // its own Colt block.
        colt.SetSerializableFormat(laser.GetSerializableFormat());

        Assert.Equal((laser.Attack, laser.Reload, block), (colt.Attack, colt.Reload, colt.Colt));
        // A kind without an export format throws instead of returning an empty one.
        Assert.Throws<NotSupportedException>(Get<MachinegunTurretData>("machine_gun_1").GetSerializableFormat);
        // Asking for level 10 gives the same asset as level 2, not null or an exception.
        Assert.Same(Get<BaseTurretData>("colt").GetByLevel(2), Get<BaseTurretData>("colt").GetByLevel(10));
    }

    public void Dispose() => _world.Dispose();

    /// <summary>
    /// Replaces the whole static config, not just one text in it.
    /// </summary>
    private static void Receive(RemoteGameConfig config) =>
        typeof(VantrelManager).GetProperty(nameof(VantrelManager.remoteConfig))!.SetValue(null, config);

    private T Get<T>(string name) where T : Asset => _world.World.Assets.Get<T>(name);
}
