/*
 * Grants perks in a running game and measures what they change: the damage of hits, the power
 * total, prices, experience, the wallet and health. Most tests fix the size of the bonus with
 * SetBonus, call Grant and expect an exact result, such as twice the figure from the game's data
 * for a bonus of 100. The turret test sets no bonus and compares two hits instead. Some perks are
 * granted while a panel is open, to see that its text follows.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Components;
using Game.Core;
using Game.Data;
using Game.Entity;
using Game.Events;
using Game.NPCs;
using Game.UI;
using Tests.Base;
using Tests.Core;
using Tests.Enemies;
using Tests.People;
using Tests.Turrets;

namespace Tests.Progression;

/// <summary>
/// A perk changes what its card names, also for things that stood before it was chosen. The perks for workshops, boosts,
/// and the price and time of a new turret are in the tests of those.
/// </summary>
public sealed class PerksAtWorkTests
{
    [Fact]
    public void Every_turret_that_hurts_hurts_more_and_those_that_shoot_hit_from_farther()
    {
        using var ground = new ProvingGround();
        // A second hit at the same distance of 5 compares damage alone for these kinds; the others
        // must also reach a zombie beyond their plain range.
        string[] zones = ["tesla", "frost_emitter", "freezer", "freezer_rocket"];
        var chosen = ground.Field.Run.Saved.CharacterLevelSaveData.LevelPerkSaveBundles;

        Assert.All(EveryKindTests.Kinds.Select(row => row.Data).Except(["gravity_well", "boost"]), kind =>
        {
            // One ground serves all the kinds in turn, so the perks granted for the last one have
            // to leave the save first, or the plain hit would be a raised one too.
            chosen.Clear();
            ground.Field.Run.Grant();
            // Read before the range perk is granted, so that range + 0.8 lies outside it: a radius
            // of 6 puts the second zombie at 6.8.
            var range = ground.Build(kind).Overlap.OverlapRadius;
            var plain = FirstHit(distance: 5);

            ground.Field.Run.Grant("turret_damage", "turret_atk_range");
            var raised = FirstHit(zones.Contains(kind) ? 5 : range + 0.8f);
            Assert.True(raised > plain && plain > 0, $"{kind} hits for {plain}, and for {raised} with the perks.");
        });

        int FirstHit(float distance)
        {
            // Until earlier shots and what they left on the ground are gone.
            ground.Run(seconds: 7);
            var zombie = ground.Put(-distance, 0);
            ground.Turret.Get<AttackFreezerRocketView>()?.TargetPoint.Position = ProvingGround.At(-distance, 0);
            // Ends the wait after 12 seconds of world time even if nothing hits. A damage of zero
            // is then turned down by plain > 0 in the caller.
            var end = ground.World.Time.Now + 12;
            ground.Until(() => zombie.Hits.Count > 0 || ground.World.Time.Now > end);
            zombie.Enemy.ImmediatelyRemove();
            return zombie.Hits.FirstOrDefault().Damage;
        }
    }

    [Fact]
    public void A_turret_gives_more_power_and_its_upgrade_is_cheaper_and_sooner_ready()
    {
        using var player = new Builder(site: 1);
        var (power, upgrade) = (player.Site.Data.TurretDatas[0].Power, player.Site.Data.Upgrades[0]);
        player.Run.SetBonus("power_from_turrets", 100);
        player.Run.SetBonus("turret_upgrading_speed", 50);
        player.Run.SetBonus("cheaper_turret_upgrade_price", 50);
        player.Run.Grant("power_from_turrets", "turret_upgrading_speed");
        player.Build();
        Assert.Equal(2 * power, CharacterSaveHandler.GetPower);

        player.Give(upgrade.Resources);
        // Counted after the gift, so the difference at the end is just what the upgrade took.
        var wood = player.Owns("wood");
        player.StepOn();
        player.Run.Until(player.Sees<TurretUpgradeController>);
        // Granted with the panel already open, so the halved price must appear in a panel that
        // came up before the perk.
        player.Run.Grant("cheaper_turret_upgrade_price");
        var price = upgrade.Resources[0].Capacity / 2;
        Assert.Contains($" {price} ", player.TextOf<TurretUpgradeController>());
        player.OrderUpgrade();
        Assert.Equal((price, (int)upgrade.Duration.TotalSeconds / 2), (wood - player.Owns("wood"), player.Record!.LeftDuration));

        // The gain is what the panel promises: from the power without the perk to the next with it.
        player.Wait();
        player.Claim();
        // With a power of 10 and an upgrade of 5, 20 stands before the claim, which adds 2 * 15 -
        // 10 = 20. The total is 40, not the 30 of a doubled new power.
        Assert.Equal((2 * power) + (2 * (power + upgrade.Power)) - power, CharacterSaveHandler.GetPower);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Companions_hit_harder(int id)
    {
        using var camp = Camp.With(id);
        var damage = (id == 1 ? camp.Rowan.Model : (NPCModel)camp.Skyler.Model).UpgradeData.Damage;
        camp.Run.SetBonus("squad_damage", 100);
        camp.Run.Grant("squad_damage");
        // The zombie is sent 7 units from the guard post while the player goes elsewhere, because
        // the first hit is taken to be the companion's.
        var post = (id == 1 ? camp.Rowan.Model.Preset : camp.Skyler.Model.Preset)!.GuardPoint.Position;
        camp.GoTo(new Vector3(-14, 0, -10));
        camp.BeginWave();
        var zombie = new Dummy(new Subject(camp.Send(post + new Vector3(0, 0, 7), "huge_zombie")));

        camp.Run.Until(() => zombie.Hits.Count > 0);
        Assert.Equal(2 * damage, zombie.Hits[0].Damage);
    }

    [Fact]
    public void Training_gives_more_power()
    {
        using var camp = Camp.With(1);
        var levels = camp.World.Assets.Get<NPCData>("rowan").Upgrades;
        // The panel sets the plain power of the first level against the doubled power of the
        // second. With 4 and 6 it shows 4 and 12, and the claim brings 8.
        var (before, after) = (levels[0].Power, 2 * levels[1].Power);
        camp.Run.Give(camp.TrainingPrice(2));
        camp.Visit(camp.Rowan);
        camp.Run.SetBonus("power_from_squad", 100);
        camp.Run.Grant("power_from_squad");
        Assert.Contains($" {before} {after} ", Builder.TextOf(camp.Run.Get<UpgradeNPCCanvas>()));
        camp.Tap<UpgradeButton>(camp.Run.Get<UpgradeNPCCanvas>());
        camp.Run.Run(1);
        camp.SkipTraining();
        camp.Run.Run(1);
        camp.Tap<GeneralButton>(camp.Rowan);
        camp.Run.Run(1);

        Assert.Equal(after - before, CharacterSaveHandler.GetPower);
    }

    [Fact]
    public void The_gun_gives_more_power_hits_harder_and_fires_faster_and_its_kills_bring_more_experience()
    {
        using var camp = new Camp(GameRun.InFirstLevel());
        var gun = camp.World.Assets.Get<WeaponData>("gun_2");
        var experience = camp.World.Assets.Get<CharacterLevelSystemSettings>("levels").GetEnemyExperienceRewardValue(EnemyType.HugeZombie);

        foreach (var perk in (string[])["power_from_gun", "gun_damage", "extra_exp"])
            camp.Run.SetBonus(perk, 100);

        camp.Run.SetBonus("gun_shooting_speed", 20);
        camp.Run.Grant("power_from_gun", "gun_damage", "gun_shooting_speed", "extra_exp");
        GameRun.Raise(new UpgradeWeaponEvents.OnClaimUpgrade());
        Assert.Equal(2 * gun.PowerToAdd, CharacterSaveHandler.GetPower);

        camp.GoTo(new Vector3(0, 0, -3));
        var zombie = new Dummy(new Subject(camp.Send(new Vector3(0, 0, 2), "huge_zombie")));
        // Waiting for the doubled experience of one kill also makes sure that the zombie is dead
        // and its list of hits complete.
        camp.Run.Until(() => camp.Run.Get<ICharacterLevelSystem>().CurrentExperience == 2 * experience);

        Assert.Equal(2 * gun.Damage, zombie.Hits[0].Damage);
        // Five intervals lie between the seventh hit from the end and the last but one, so the
        // division gives the mean delay. A bonus of 20 leaves 0.8 of it: 0.5 seconds become 0.4.
        Assert.Equal(gun.DelayPerShooting * 0.8, (zombie.Hits[^2].Time - zombie.Hits[^7].Time) / 5, tolerance: 0.02);
    }

    [Fact]
    public void The_tool_hits_harder_and_a_tree_gives_more_wood()
    {
        using var camp = new Camp(GameRun.InFirstLevel());
        var lootables = new List<LootableController>();
        camp.World.Objects.FindAll(lootables);
        var tree = lootables.Single(lootable => lootable.GetID() == 101);
        var full = tree.CurrentHealth;
        camp.Run.SetBonus("tool_damage", 100);
        camp.Run.SetBonus("extra_wood", 100);
        camp.Run.Grant("tool_damage", "extra_wood");
        camp.GoTo(tree.Transform.Position + new Vector3(1.2f, 0, 0.4f));

        // Stops at the first loss of health, so the check sees a single blow of twice the axe's
        // damage.
        camp.Run.Until(() => tree.CurrentHealth < full);
        Assert.Equal(full - (2 * camp.World.Assets.Get<ToolData>("stone_axe").Damage), tree.CurrentHealth);

        camp.Run.Until(() => tree.CurrentHealth <= 0);
        camp.GoTo(Vector3.Zero);
        // The wallet is read some seconds after the tree has fallen. The sum takes in all its
        // resources, so it fits a tree that gives wood alone.
        camp.Run.Run(4);
        Assert.Equal(2 * tree.GetData.Resources.Sum(entry => entry.ResourceCapacity.Capacity), camp.Run.Wallet("wood"));
    }

    [Fact]
    public void The_character_and_the_motorbike_get_their_health_at_once()
    {
        using var run = GameRun.InFirstLevel();
        var (survivor, motorbike) = (run.Find<StateSwitcherCharacterView>().Model, run.Find<MotionMotorbikeView>().Model);
        var (his, its) = (survivor.CurrentHealth, motorbike.MaxHealth);
        run.SetBonus("character_max_hp", 20);
        run.SetBonus("transport_max_hp", 150);
        run.Grant("character_max_hp", "transport_max_hp");

        // These two bonuses are points and not percentages, and no frame runs between Grant and
        // the check.
        Assert.Equal((his + 20, its + 150), (survivor.CurrentHealth, motorbike.MaxHealth));
    }

    [Fact]
    public void The_motorbikes_bar_shows_that_a_new_perk_has_healed_it()
    {
        using var run = GameRun.InFirstLevel();
        var bar = run.Find<HealthUIBaseObjectView>();
        var fills = new List<Image>();
        bar.Model.CallHealthActivateEvent();
        // Three quarters of the health go, which leaves 0.25; the minimum below picks the image
        // that shows the loss from all those of the bar.
        bar.Model.CallReceiveDamageEvent(bar.Model.MaxHealth * 3 / 4);
        run.Run(2);
        bar.Object.GetInChildren<HealthBar>()!.Object.GetAllInChildren(fills);
        Assert.Equal(0.25f, fills.Min(image => image.Fill), 0.01f);

        // This perk has nothing to do with health, so the full bar must come from the granting
        // itself.
        run.Grant("gun_damage");
        run.Run(2);
        Assert.Equal(1, fills.Min(image => image.Fill));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    public void An_advert_brings_a_gem_by_the_perks_luck(int perks, int gems)
    {
        using var run = GameRun.InFirstLevel();
        run.SetBonus("extra_gem", 100);
        // Zero repeats grant no perk, and then even a bonus of 100 must bring no gem; with one
        // perk the gem is certain.
        run.Grant(Enumerable.Repeat("extra_gem", perks));
        var isOver = false;
        run.Until(() => Vantrel.RewardedAvailable("rew_revive"));
        HobrineHandler.ShowReward("rew_revive", _ => isOver = true);
        run.Until(() => isOver);

        Assert.Equal(gems, CharacterSaveHandler.GemsCount);
    }
}
