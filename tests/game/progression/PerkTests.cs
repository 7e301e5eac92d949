/*
 * Checks what the perk provider answers for given bonuses, and the settings' tools that propose
 * targets and ids, in a run with a bare yard. A test sets a bonus with SetBonus, takes perks with
 * Grant or climbs with RiseTo, and then asks through Perks. The settings are changed in place,
 * which does not carry over through the instance, since xUnit builds a new one with its own run
 * for each test.
 */
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Entity;
using Tests.Core;

namespace Tests.Progression;

/// <summary>What the provider answers. <see cref="PerksAtWorkTests"/> sees that the game asks.</summary>
public sealed class PerkTests : IDisposable
{
    private readonly GameRun _run = GameRun.InBareYard();

    private ICharacterLevelSystem Levels => _run.Get<ICharacterLevelSystem>();

    private CharacterLevelSystemSettings Settings => _run.World.Assets.Get<CharacterLevelSystemSettings>("levels");

    private IPerkBonusProvider Perks => Levels.PerkBonusProvider;

    /// <summary>
    /// The bonuses are percentages, except that transport_max_hp adds its 150 as it is: 600 becomes
    /// 750. Whole results go up for gains, so 18.4 tool damage gives 19, and squad damage gives 121
    /// even for an exact 120. Prices go down: 25.5 wood costs 25. The gem is a matter of chance, so
    /// 4000 tries are divided by 400 and rounded: 20% means about 800 hits, and 600 to 1000 of them
    /// still give 2.
    /// </summary>
    [Fact]
    public void Each_perk_changes_its_own_answer_and_no_other_unless_the_system_is_off()
    {
        (string Perk, int Bonus, Func<double> Ask, double Plain, double Changed)[] cases =
        [
            ("gun_damage", 15, () => Perks.ModifyGunDamageByPerks(10), 10, 12),
            ("tool_damage", 15, () => Perks.ModifyToolDamageByPerks(16), 16, 19),
            ("squad_damage", 20, () => Perks.ModifyNPCDamageByPerks(100), 100, 121),
            ("turret_damage", 15, () => Perks.ModifyTurretDamageByPerks(6), 6, 7),
            ("turret_atk_range", 10, () => Perks.ModifyTurretAttackRangeByPerks(3.2f), 3.2, 4),
            ("extra_exp", 15, () => Perks.ModifyExperienceByPerks(23), 23, 27),
            ("character_max_hp", 20, () => Perks.ModifyMaxCharacterHPByPerks(100), 100, 120),
            ("transport_max_hp", 150, () => Perks.ModifyMaxTransportHPByPerks(600), 600, 750),
            ("power_from_squad", 10, () => Perks.ModifyNPCPowerByPerks(100), 100, 110),
            ("power_from_gun", 5, () => Perks.ModifyGunPowerByPerks(10), 10, 11),
            ("power_from_turrets", 5, () => Perks.ModifyTurretPowerByPerks(8), 8, 9),
            ("tool_crafting_speed", 25, () => Perks.ModifyToolCraftingSpeedByPerks(TimeSpan.FromSeconds(15)).TotalSeconds, 15, 11.25),
            ("gun_crafting_speed", 25, () => Perks.ModifyGunCraftingSpeedByPerks(TimeSpan.FromMinutes(1)).TotalSeconds, 60, 45),
            ("armature_crafting_speed", 30, () => Perks.ModifyArmatureCraftingSpeedByPerks(TimeSpan.FromMinutes(1)).TotalSeconds, 60, 42),
            ("turret_building_speed", 25, () => Perks.ModifyTurretBuildingSpeedByPerks(TimeSpan.FromMinutes(2)).TotalSeconds, 120, 90),
            ("turret_upgrading_speed", 25, () => Perks.ModifyTurretUpgradingSpeedByPerks(TimeSpan.FromMinutes(4)).TotalSeconds, 240, 180),
            ("gun_shooting_speed", 10, () => Perks.ModifyGunShootingSpeedByPerks(0.5f), 0.5, 0.45),
            ("gun_booster_time", 30, () => Perks.ModifyGunBoostTimeByPerks(180), 180, 234),
            ("tool_booster_time", 30, () => Perks.ModifyToolBoostTimeByPerks(10), 10, 13),
            ("cheaper_tool_price", 15, () => Perks.ModifyToolPriceByPerks([Of("wood", 10)])[0].Capacity, 10, 8),
            ("cheaper_gun_price", 15, () => Perks.ModifyGunPriceByPerks([Of("wood", 30)])[0].Capacity, 30, 25),
            ("cheaper_turret_build_price", 15, () => Perks.ModifyTurretBuildPriceByPerks([Of("wood", 90)])[0].Capacity, 90, 76),
            ("cheaper_turret_upgrade_price", 15, () => Perks.ModifyTurretUpgradePriceByPerks([Of("wood", 25)])[0].Capacity, 25, 21),
            ("extra_wood", 25, () => Drop("wood"), 4, 5),
            ("extra_iron", 20, () => Drop("iron"), 4, 5),
            ("extra_plastic", 25, () => Drop("plastic"), 4, 5),
            ("extra_rubber", 25, () => Drop("rubber"), 4, 5),
            ("extra_glass", 25, () => Drop("glass"), 4, 5),
            ("extra_gem", 20, () => Math.Round(Enumerable.Range(0, 4000).Count(_ => Perks.IsGemDropped()) / 400.0), 0, 2),
        ];

        // Exactly one row per value of PerkType, so a new type fails here until it has a row of
        // its own.
        Assert.Equal(Enum.GetValues<PerkType>(), cases.Select(row => _run.World.Assets.Get<Perk>(row.Perk).PerkType).Order());

        foreach (var (perk, bonus, _, _, _) in cases)
        {
            _run.SetBonus(perk, bonus);
            // Removes the perk of the round before. Otherwise its row would still give the changed
            // answer and not the plain one.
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
        // Without a fitting perk the very same list comes back, not a copy.
        Assert.Same(price, Perks.ModifyToolPriceByPerks(price));

        _run.SetBonus("gun_damage", 15);
        _run.SetBonus("gun_damage_2", 5);
        Assert.Equal(121, _run.Grant("gun_damage", "gun_damage_2").ModifyGunDamageByPerks(100));

        // Twice 60% would take off more than everything. The limits below hold instead: a price of
        // 1, an interval of 0.01 and a time of zero. The battery is marked as not affected and
        // keeps its 2, and the list passed in is not altered.
        foreach (var perk in (string[])["cheaper_tool_price", "gun_shooting_speed", "gun_crafting_speed"])
        {
            _run.SetBonus(perk, 60);
            _run.Grant(perk, perk);
        }

        Assert.Equal([Of("wood", 1), price[1]], Perks.ModifyToolPriceByPerks(price));
        Assert.Equal(3, price[0].Capacity);
        Assert.Equal(0.01f, Perks.ModifyGunShootingSpeedByPerks(0.1f));
        Assert.Equal(TimeSpan.Zero, Perks.ModifyGunCraftingSpeedByPerks(TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public void The_repeating_levels_take_turns_for_ever_and_each_turn_counts()
    {
        var last = Settings.MaxPresetedLevel;
        _run.RiseTo(last + 4);

        Assert.Equal(Enumerable.Range(last + 1, 4).Select(Settings.CalculateLevelExperience), Enumerable.Range(last + 1, 4).Select(level => Levels.GetVirtualLevel(level)!.LevelExperienceTarget));
        // The repeating levels, written out twice, must match the last four perks, so they come
        // round in order and each pass is counted as a choice of its own.
        Assert.Equal([.. Settings.CharacterLoopLevels, .. Settings.CharacterLoopLevels], Levels.AllSelectedPerks()[^4..].Select(perk => Settings.CharacterLoopLevels.Find(level => level.Perks[0] == perk)));
        // The second argument of Range is a count, so the list runs from level 2 to last + 13,
        // nine levels beyond the one reached.
        Assert.Equal(Enumerable.Range(2, last + 12), Levels.AllVirtualLevels().Select(level => level.Level));
    }

    [Fact]
    public void A_perk_that_has_moved_to_another_level_since_it_was_chosen_still_counts()
    {
        var moved = Settings.CharacterLevels[4].Perks[0];
        _run.RiseTo(Settings.CharacterLevels[4].Level);
        // The move happens after the choice, so the saved choice must lead to the perk itself and
        // not to its old place in the level.
        Settings.CharacterLevels[4].Perks.Remove(moved);
        Settings.CharacterLoopLevels[0].Perks.Add(moved);

        Assert.Equal(moved, Levels.AllSelectedPerks()[^1]);
    }

    [Fact]
    public void The_tools_propose_targets_and_ids_and_tell_what_the_waves_bring()
    {
        var logged = new List<string>();
        _run.World.Log.Written += (_, text, _) => logged.Add(text);
        // The names are those that C# gives to the hidden fields of auto-properties, so renaming a
        // property means changing its string here.
        TaskYard.Author(Settings, "<FirstLevelExp>k__BackingField", 30);
        TaskYard.Author(Settings, "<BaseExp>k__BackingField", 20);
        TaskYard.Author(Settings, "<Multiplier>k__BackingField", 10f);
        TaskYard.Author(Settings, "<Power>k__BackingField", 1.5f);
        TaskYard.Author(Settings, "<EnemyExperienceRewards>k__BackingField", Enum.GetValues<EnemyType>().Select(type => new EnemyExperienceReward(type, 4)).ToList());
        // Only the first wave stays and each enemy type brings 4, so the expected sum is 4 times
        // that wave's capacity.
        Settings.Waves.RemoveRange(1, Settings.Waves.Count - 1);

        Settings.CalculateAllLevelsExperienceCost(_run.World.Log);
        Settings.SetPerkIDs();
        Settings.CalculateWaveSumExperience(_run.World.Log);

        // The targets fit 20 + 10 × n^1.5, rounded, with n counting from 1: 30, then 48.28 as 48,
        // 71.96 as 72, and 100. The first perk's id grows by 10 per level, from 20 at the first
        // entry.
        Assert.Equal([(30, 20), (48, 30), (72, 40), (100, 50)], Settings.CharacterLevels[..4].Select(level => (level.LevelExperienceTarget, level.Perks[0].ID)));
        Assert.Equal($"All waves bring {4 * Settings.Waves[0].GeneralWaveCapacity} experience.", logged[^1]);
    }

    [Fact]
    public void Every_card_names_its_bonus()
    {
        var label = _run.Find<Label>();

        foreach (var perk in Settings.CharacterLevels.Concat(Settings.CharacterLoopLevels).SelectMany(level => level.Perks))
        {
            perk.GetTextSetter().SetupText(label);
            // The space after a fixed value is part of the check: "+15 " is not found in "+150 ",
            // so a cut or longer number does not pass.
            Assert.Contains(perk.Bonus == Bonus.Value ? $"+{perk.Value} " : $"{perk.Percentage}%", label.Text);
        }
    }

    public void Dispose()
    {
        Assert.Empty(_run.Errors);
        _run.Dispose();
    }

    private ResourceCapacity Of(string resource, int amount, bool isPerkAffect = true) =>
        new(_run.Resource(resource), amount, isPerkAffect);
}
