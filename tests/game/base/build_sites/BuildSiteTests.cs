/*
 * Takes turret sites from payment through choice, construction and claim to their upgrades, and
 * checks how adverts, waves and the tutorial change that path. Most tests drive a Builder, usually
 * in the order Pay, Select or Choose, Wait, Claim, and read the phase, the preview and the visible
 * panels from it. Tests that need a moment in between use smaller steps or raise the game's events
 * themselves. Each game is created with using inside its test, so the class keeps no state of its
 * own.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Entity;
using Game.Events;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;
using Tests.Progression;

namespace Tests.Base;

public sealed class BuildSiteTests
{
    [Fact]
    public void The_first_site_goes_from_its_price_to_its_last_level()
    {
        using var player = new Builder(site: 1);
        var power = player.Site.Data.TurretDatas[2].Power;
        player.Pay();
        // Paying opens the choice, which stops game time, and no preview stands there until a kind
        // is selected.
        Assert.Equal((0, null), (player.Run.World.Time.Scale, player.Preview));

        // The third kind is a gift here, and the first build can't be skipped.
        player.Select(2);
        Assert.True(player.Sees<FreeApplyButton>());
        player.Choose(2);
        Assert.Equal((TurretProgressType.Build, MaterialKind.Ghost, $"{player.Site.Data.Duration.TotalSeconds - 1}s"), (player.Phase, LookOf(player), player.TextOf<BuildingProgressController>()));

        player.Run.Until(player.Sees<ClaimButton>);
        player.Tap<ClaimButton>();
        // The claim is announced a second time, yet the power must be that of one turret.
        GameRun.Raise(new TurretEvents.OnBuildingClaimed(1));
        Assert.Equal((TurretProgressType.Complete, MaterialKind.Solid, power), (player.Phase, LookOf(player), CharacterSaveHandler.GetPower));

        player.Run.Until(() => player.Turret is not null);
        Assert.IsType<FlamethrowerTurretController>(player.Turret);
        Assert.Contains(player.Run.Events, sent => sent.Contains("build index 1 type Flamethrower"));

        foreach (var (step, upgrade) in player.Site.Data.Upgrades.Index())
        {
            // Read before the order, because the panel has to show the current power beside the
            // next one.
            var (before, price) = (CharacterSaveHandler.GetPower, upgrade.Resources.Select(part => part.Capacity));
            player.Give(upgrade.Resources);
            player.Run.Until(player.Sees<TurretUpgradeController>);
            // Step counts from 0, so the first upgrade reads LEVEL 2. Upgrade power is added to
            // the base, not to the previous level: base 10 with upgrades of 5 and 12 gives 15,
            // then 22.
            Assert.Equal($"LEVEL {step + 2} {before} {power + upgrade.Power} {string.Join(' ', price)} UPGRADE", player.TextOf<TurretUpgradeController>());

            player.OrderUpgrade();
            // The exact price is gone from the wallet, and the old turret is removed while the
            // next level is being built.
            Assert.Equal((0, 0, null, true), (player.Owns("wood"), player.Owns("iron"), player.Turret, player.Sees<AdvertisementButton>()));

            player.Wait();
            player.Claim();
            Assert.Equal((power + upgrade.Power, $"{step + 2}"), (CharacterSaveHandler.GetPower, player.TextOf<TurretLevelVisualizer>()));
        }

        // The end of a wave normally brings the upgrade pad back, so this shows that a turret at
        // its last level gets none.
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        player.Run.Run(seconds: 3);
        Assert.False(player.Sees<UpgradeZone>() || player.Sees<BuildingProgressController>() || player.Sees<PreviewObjectController>());
    }

    [Fact]
    public void Every_site_shows_each_of_its_kinds_alone_and_at_work_and_builds_the_last_one_shown()
    {
        using var player = new Builder(site: 1);
        // With adverts skipped by purchase, the third kind can be chosen on later sites without
        // watching one.
        PurchasesSaveHandler.PurchaseRewardAdsSkip();

        for (; player.ID <= 6; player.ID++)
        {
            player.Pay();

            foreach (var (index, kind) in player.Site.Data.TurretDatas.Index())
            {
                player.Select(index);
                player.Run.Run(seconds: 0.6f);
                // Single throws if the preview of the kind shown before is still there beside the
                // new one.
                Assert.Equal(kind.PreviewTurret.Object.Name, player.All<PreviewObjectController>().Single().Object.Name);
                player.Run.Until(() => IsAtWork(player));
            }

            // The remainder runs 1, 2, 0 twice over sites 1 to 6, so each of the three kinds gets
            // built.
            var chosen = player.ID % 3;
            player.Choose(chosen);
            // The preview stops firing once the choice is made and construction begins.
            Assert.False(IsAtWork(player));
            player.Wait();
            player.Claim();
            Assert.IsType(player.Site.Data.TurretDatas[chosen].GetTurret().GetType(), player.Turret);
            Assert.Equal(player.Site.Transform.Position, player.Turret!.GetMono().Transform.Position);
        }
    }

    [Theory]
    [InlineData(AdvertAnswer.Granted, TurretProgressType.Build)]
    [InlineData(AdvertAnswer.Refused, TurretProgressType.Paying)]
    [InlineData(AdvertAnswer.Unavailable, TurretProgressType.Paying)]
    public void The_third_kind_of_a_later_site_has_to_be_earned_with_an_advert(AdvertAnswer answer, TurretProgressType phase)
    {
        using var player = new Builder(site: 2);
        // The answer is static, so it is set before the button is tapped and must not be relied on
        // in other tests.
        LocalAdNetwork.Answer = answer;
        player.Pay();
        // Right after payment no kind is selected, so there is nothing to apply yet.
        Assert.False(player.Sees<BaseApplyButton>());

        player.Select(0);
        player.Select(2);
        player.Tap<AdvertisedApplyButton>();
        player.Run.Run(seconds: 4);

        // Only a granted advert starts the build; refused or unavailable leaves the player at the
        // choice, free to pick another kind.
        Assert.Equal((phase, phase == TurretProgressType.Paying), (player.Phase, player.IsChoosing));
    }

    [Fact]
    public void A_card_can_show_the_power_with_its_perks_as_a_bare_number()
    {
        using var player = new Builder(site: 2);
        player.Run.SetBonus("power_from_turrets", 100);
        player.Run.Grant("power_from_turrets");
        player.Pay();
        var card = player.All<TurretBuyButtonController>()[2];
        var figure = card.Object.Find("Power/Figure")!.Get<Label>()!;
        var view = figure.Object.Add<AdPowerTurretBuyView>();
        TaskYard.Author(view, "powerCounter", figure);
        // The added view shares the model of the card's own power view, so one Initialize on the
        // card feeds both.
        view.Init(card.Get<PowerTurretBuyView>()!.Model);
        view.OnSubscribeEvents();

        card.Initialize(player.ID, player.Site.Data.TurretDatas[0]);
        // A bonus of 100 percent doubles the figure: a power of 50 must read as a plain 100.
        Assert.Equal($"{2 * player.Site.Data.TurretDatas[0].Power}", figure.Text);
    }

    [Fact]
    public void The_tutorial_hears_of_each_step_and_its_hand_finds_the_claim_button()
    {
        using var player = new Builder(site: 1);
        var (ready, selected) = (GameRun.Hear<TutorialEvents.OnTurretPanelActivated>(), GameRun.Hear<TutorialEvents.OnTurretSelected>());
        var awaited = GameRun.Hear<TutorialEvents.OnTurretBuildingClaimAwait>();
        // Payment is done step by step here, because the test needs the moment when the choice has
        // opened but its cards are still moving.
        player.Give(player.Site.Data.Resources);
        player.StepOn();
        player.Run.Until(() => player.IsChoosing);

        // The cards are still coming in.
        player.Select(0);
        // A selection made this early must not reach the tutorial, nor may the panel be reported
        // as ready.
        Assert.Equal((0, 0), (ready.Count, selected.Count));

        player.Run.Until(() => ready.Count == 1);
        player.Select(1);
        player.Choose(0);
        player.Wait();
        // Only one selection is reported, although another kind is chosen after the first.
        Assert.Equal((1, 1), (selected.Count, awaited.Count));

        GameRun.Raise(new TutorialEvents.OnTurretClaimHandTutorial());
        player.Run.Until(player.Sees<HandTutorial>);
        var fingerTip = Builder.PlaceOf(player.All<HandTutorial>().Single());
        // Asks the interface what lies under the finger tip, so a claim button covered by
        // something else would fail.
        Assert.NotNull(player.Run.World.Ui.ElementAt(fingerTip)?.Object.GetInParents<ClaimButton>());
    }

    [Fact]
    public void An_upgrade_that_the_wallet_lacks_is_not_sold_and_its_button_searches_instead()
    {
        using var player = new Builder(site: 1);
        var searches = GameRun.Hear<LootableEvents.OnLootableSearch>();
        player.Build();
        var wood = player.Site.Data.Upgrades[0].Resources[0].Capacity;
        player.Give("wood", wood);
        player.Run.Until(player.Sees<TurretUpgradeButton>);

        // Raises the purchase event past the button, to show that the sale itself checks the
        // wallet.
        GameRun.Raise(new TurretEvents.OnUpgradePress(player.Site.Data));
        player.Tap<TurretUpgradeButton>();
        player.Run.Run(seconds: 0.5f);

        // The turret stays complete and the wood unspent, while the single search names iron, the
        // resource that is short.
        Assert.Equal((TurretProgressType.Complete, wood, "iron"), (player.Phase, player.Owns("wood"), Assert.Single(searches).Resource.Name));
    }

    [Fact]
    public void A_wave_takes_the_upgrade_pad_and_its_panel_away_until_it_is_over()
    {
        using var player = new Builder(site: 1);
        player.Build();

        // First while the pad is still to come, then while the player stands on it.
        for (var wave = 0; wave < 2; wave++)
        {
            GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
            player.Run.Run(seconds: 3);
            Assert.False(player.Sees<UpgradeZone>() || player.Sees<TurretUpgradeController>());

            GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
            // Waiting for the panel here is what puts the second round in the other situation,
            // with the player already on the pad.
            player.Run.Until(player.Sees<TurretUpgradeController>);
        }
    }

    [Fact]
    public void A_turret_that_is_claimed_in_a_wave_offers_its_upgrade_after_it()
    {
        using var player = new Builder(site: 1);
        player.Pay();
        player.Choose();
        // The wave begins during construction, so the claim falls inside it and the upgrade pad
        // has to wait for its end.
        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        player.Wait();
        player.Claim();
        player.Run.Run(seconds: 3);
        Assert.False(player.Sees<UpgradeZone>());

        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        player.Run.Until(player.Sees<TurretUpgradeController>);
    }

    [Fact]
    public void A_player_who_walks_onto_the_pad_as_the_last_unit_lands_is_not_walled_in()
    {
        using var player = new Builder(site: 1);
        player.Pay();
        // He stands in the middle of the site when building starts, just where the preview and its
        // collision appear.
        player.StandAt(player.Site.Transform.Position);
        player.Choose();

        player.Run.Until(() =>
        {
            // The input is repeated at each check until he is more than 2 units away; if he were
            // walled in, that distance would never be reached.
            player.Character.CharacterInput(Vector3.UnitX, 1);
            return Vector3.Distance(player.Character.GetPosition(), player.Site.Transform.Position) > 2;
        });

        // He must have walked out on the ground, not been pushed up onto the construction.
        Assert.Equal(0, player.Character.GetPosition().Y, tolerance: 0.1f);
    }

    [Fact]
    public void A_site_that_is_not_open_yet_is_only_a_cluttered_pad()
    {
        using var run = GameRun.InFirstLevel(task: 3);
        var zones = new List<BuyZoneController>();
        run.World.Objects.FindAll(zones);

        // At task 3 there is just one buying zone in the world, and it belongs to site 1.
        Assert.Equal(1, Assert.Single(zones).Object.GetInParents<UpgradePointController>()!.Data.ID);
        Assert.True(zones[0].Transform.Root.Object.Find("Site 2/Clutter")!.IsActive);
    }

    /// <summary>
    /// Judges the look by the first material of the first renderer, and needs a preview to be
    /// standing.
    /// </summary>
    private static MaterialKind LookOf(Builder player) => player.Preview!.Object.GetInChildren<ModelRenderer>()!.Materials[0].Kind;

    /// <summary>The preview shows a shot, a beam or another effect.</summary>
    private static bool IsAtWork(Builder player)
    {
        var effects = new List<ParticleSystem>();
        player.Preview!.Object.GetAllInChildren(effects);
        // A line renderer counts by its mere presence, while a particle effect has to be playing.
        return effects.Exists(effect => effect.IsPlaying) || player.Preview.Object.GetInChildren<LineRenderer>() is not null;
    }
}
