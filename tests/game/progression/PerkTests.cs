using Engine;
using Game;
using Game.Core;
using Game.Data;
using Tests.Core;

namespace Tests.Progression;

/// <summary>What the provider answers. <see cref="PerksAtWorkTests"/> sees that the game asks.</summary>
public sealed class PerkTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();

    private ICharacterLevelSystem Levels => _run.Get<ICharacterLevelSystem>();

    private IPerkBonusProvider Perks => Levels.PerkBonusProvider;

    [Fact]
    public void Each_perk_changes_its_own_answer_and_no_other_unless_the_system_is_off()
    {
        (string Perk, Func<double> Ask, double Plain, double Changed)[] cases =
        [
            ("gun_damage", () => Perks.ModifyGunDamageByPerks(10), 10, 12),
            ("tool_damage", () => Perks.ModifyToolDamageByPerks(16), 16, 19),
            ("squad_damage", () => Perks.ModifyNPCDamageByPerks(100), 100, 121),
            ("turret_damage", () => Perks.ModifyTurretDamageByPerks(6), 6, 7),
            ("turret_atk_range", () => Perks.ModifyTurretAttackRangeByPerks(3.2f), 3.2, 4),
            ("extra_exp", () => Perks.ModifyExperienceByPerks(23), 23, 27),
            ("character_max_hp", () => Perks.ModifyMaxCharacterHPByPerks(100), 100, 120),
            ("transport_max_hp", () => Perks.ModifyMaxTransportHPByPerks(600), 600, 750),
            ("power_from_squad", () => Perks.ModifyNPCPowerByPerks(100), 100, 110),
            ("power_from_gun", () => Perks.ModifyGunPowerByPerks(10), 10, 11),
            ("power_from_turrets", () => Perks.ModifyTurretPowerByPerks(8), 8, 9),
            ("tool_crafting_speed", () => Perks.ModifyToolCraftingSpeedByPerks(TimeSpan.FromSeconds(15)).TotalSeconds, 15, 11.25),
            ("gun_crafting_speed", () => Perks.ModifyGunCraftingSpeedByPerks(TimeSpan.FromMinutes(1)).TotalSeconds, 60, 45),
            ("armature_crafting_speed", () => Perks.ModifyArmatureCraftingSpeedByPerks(TimeSpan.FromMinutes(1)).TotalSeconds, 60, 42),
            ("turret_building_speed", () => Perks.ModifyTurretBuildingSpeedByPerks(TimeSpan.FromMinutes(2)).TotalSeconds, 120, 90),
            ("turret_upgrading_speed", () => Perks.ModifyTurretUpgradingSpeedByPerks(TimeSpan.FromMinutes(4)).TotalSeconds, 240, 180),
            ("gun_shooting_speed", () => Perks.ModifyGunShootingSpeedByPerks(0.5f), 0.5, 0.45),
            ("gun_booster_time", () => Perks.ModifyGunBoostTimeByPerks(180), 180, 234),
            ("tool_booster_time", () => Perks.ModifyToolBoostTimeByPerks(10), 10, 13),
            ("cheaper_tool_price", () => Perks.ModifyToolPriceByPerks([Of("wood", 10)])[0].Capacity, 10, 8),
            ("cheaper_gun_price", () => Perks.ModifyGunPriceByPerks([Of("wood", 30)])[0].Capacity, 30, 25),
            ("cheaper_turret_build_price", () => Perks.ModifyTurretBuildPriceByPerks([Of("wood", 90)])[0].Capacity, 90, 76),
            ("cheaper_turret_upgrade_price", () => Perks.ModifyTurretUpgradePriceByPerks([Of("wood", 25)])[0].Capacity, 25, 21),
            ("extra_wood", () => Drop("wood"), 4, 5),
            ("extra_iron", () => Drop("iron"), 4, 5),
            ("extra_plastic", () => Drop("plastic"), 4, 5),
            ("extra_rubber", () => Drop("rubber"), 4, 5),
            ("extra_glass", () => Drop("glass"), 4, 5),
            ("extra_gem", () => Math.Round(Enumerable.Range(0, 4000).Count(_ => Perks.IsGemDropped()) / 400.0), 0, 2),
        ];

        Assert.Equal(Enum.GetValues<PerkType>(), cases.Select(row => _run.World.Assets.Get<Perk>(row.Perk).PerkType).Order());

        foreach (var (perk, _, _, _) in cases)
        {
            _run.Saved.CharacterLevelSaveData.LevelPerkSaveBundles.Clear();
            _run.Grant(perk);
            Assert.All(cases, row => Assert.Equal(row.Perk == perk ? row.Changed : row.Plain, row.Ask(), precision: 4));
        }

        _run.Grant(cases.Select(row => row.Perk));
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { IsLevelUpSystemAvailable = false };
        Assert.All(cases, row => Assert.Equal(row.Plain, row.Ask(), precision: 4));

        double Drop(string resource) => Perks.ModifyResourceExtraDropByPerks(Of(resource, 4)).Capacity;
    }

    [Fact]
    public void Perks_of_a_kind_add_up_but_nothing_becomes_free_instant_or_negative()
    {
        List<ResourceCapacity> price = [Of("wood", 3), Of("battery", 2, isPerkAffect: false)];
        Assert.Same(price, Perks.ModifyToolPriceByPerks(price));

        Assert.Equal(121, _run.Grant("gun_damage", "gun_damage_2").ModifyGunDamageByPerks(100));
        _run.Grant(Enumerable.Repeat<string[]>(["cheaper_tool_price", "gun_shooting_speed", "gun_crafting_speed"], 10).SelectMany(perks => perks));

        Assert.Equal([Of("wood", 1), price[1]], Perks.ModifyToolPriceByPerks(price));
        Assert.Equal(3, price[0].Capacity);
        Assert.Equal(0.01f, Perks.ModifyGunShootingSpeedByPerks(0.1f));
        Assert.Equal(TimeSpan.Zero, Perks.ModifyGunCraftingSpeedByPerks(TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public void The_repeating_levels_take_turns_for_ever_and_each_turn_counts()
    {
        _run.RiseTo(18);

        Assert.Equal([489, 601, 660, 721], Enumerable.Range(14, 4).Select(level => Levels.GetVirtualLevel(level)!.LevelExperienceTarget));
        Assert.Equal(["tool_booster_time", "power_from_gun", "tool_booster_time", "power_from_gun"], Levels.AllSelectedPerks()[^4..].Select(perk => perk.Name));
        Assert.Equal(Enumerable.Range(2, 26), Levels.AllVirtualLevels().Select(level => level.Level));
    }

    [Fact]
    public void The_authored_targets_and_ids_are_those_that_the_tools_give_and_every_card_names_its_bonus()
    {
        var settings = _run.World.Assets.Get<CharacterLevelSystemSettings>("levels");
        var authored = Describe();
        var logged = new List<string>();
        _run.World.Log.Written += (_, text, _) => logged.Add(text);

        settings.CalculateAllLevelsExperienceCost(_run.World.Log);
        settings.SetPerkIDs();
        settings.Waves.RemoveAll(wave => wave.Name != "wave_1");
        settings.CalculateWaveSumExperience(_run.World.Log);

        Assert.Equal(authored, Describe());
        Assert.Equal("All waves bring 36 experience.", logged[^1]);

        var label = _run.Find<Label>();

        foreach (var perk in Enumerable.Range(2, 15).SelectMany(level => Levels.GetVirtualLevel(level)!.Perks))
        {
            perk.GetTextSetter().SetupText(label);
            Assert.Contains(perk.Bonus == Bonus.Value ? $"+{perk.Value} " : $"{perk.Percentage}%", label.Text);
        }

        List<(int, int, int)> Describe() => settings.CharacterLevels.ConvertAll(level => (level.LevelExperienceTarget, level.Perks[0].ID, level.Perks[1].ID));
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private ResourceCapacity Of(string resource, int amount, bool isPerkAffect = true) =>
        new(_run.Resource(resource), amount, isPerkAffect);
}
