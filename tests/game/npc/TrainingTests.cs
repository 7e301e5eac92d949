/*
 * Covers the training of a companion: its price, its timer, the ways to shorten it and the claim
 * that ends it. Paying starts the timer, a skip or the passing of time brings it to its end, and
 * only the claim raises the level. Train and Claim press the buttons for the first and last step.
 * Other tests begin from a stored timer and look at it after a restart, a pause or a change of
 * scene.
 */
using Engine;
using Game;
using Game.Components;
using Game.Config;
using Game.Data;
using Game.Events;
using Game.NPCs;
using Game.UI;
using SaveLoadSystem;
using Tests.Core;

namespace Tests.People;

public sealed class TrainingTests
{
    [Fact]
    public void A_price_that_is_too_high_shows_what_is_missing_and_takes_nothing()
    {
        using var camp = Camp.With(1);
        var searches = GameRun.Hear<LootableEvents.OnLootableSearch>();
        var (wood, iron) = (camp.TrainingPrice(2)[0].Capacity, camp.TrainingPrice(2)[1].Capacity);
        var levels = camp.World.Assets.Get<NPCData>("rowan").Upgrades;
        // All the wood but one iron too few, so exactly one of the two prices can't be met.
        camp.Give(("wood", wood), ("iron", iron - 1));
        camp.Visit(camp.Rowan);
        var labels = new List<Label>();
        camp.Run.Get<UpgradeNPCCanvas>().Object.GetAllInChildren(labels);

        camp.Tap<UpgradeButton>(camp.Run.Get<UpgradeNPCCanvas>());

        Assert.Equal(["LEVEL 2", "Power", $"{levels[0].Power}", $"{levels[1].Power}", $"{wood}", $"{iron}", "TRAIN"], labels.Select(label => label.Text));
        // Only the iron label takes the warning colour. The tap then starts a search for iron and
        // leaves the wood in the wallet.
        Assert.Equal($"{iron}", Assert.Single(labels, label => label.Color == GameConfig.Instance.Workshop.ResourceNotEnough).Text);
        Assert.Equal(camp.Run.Resource("iron"), Assert.Single(searches).Resource);
        Assert.Equal((wood, NPCState.Idle), (camp.Run.Wallet("wood"), camp.Rowan.Model.CurrentState));
    }

    [Fact]
    public void Rowan_is_trained_twice_and_then_offers_nothing_more()
    {
        using var camp = Camp.With(1);
        var (rowan, upgrades, steps) = (camp.Rowan, GameRun.Hear<NPCEvents.OnUpgrade>(), new List<UpgradeProgressType>());
        // Each training update is answered with a question about the state, so the list records
        // what a listener would learn at that moment: Upgrade after paying, Claim when the time is
        // up.
        EventHolder<NPCEvents.OnTrainingUpdate>.AddListener(e => GameRun.Raise(new NPCEvents.OnTrainingCheck(e.ID, steps.Add)));
        var levels = camp.World.Assets.Get<NPCData>("rowan").Upgrades;
        // Both prices are handed over at once. That nothing is left at the end shows that each was
        // taken in full.
        camp.Run.Give([.. camp.TrainingPrice(2), .. camp.TrainingPrice(3)]);
        camp.Visit(rowan);

        Train(camp);
        camp.SkipTraining();
        Assert.Empty(upgrades);
        Claim(camp);
        // The power added is the difference between the two levels, not the whole power of the new
        // one. If level 1 had 10 and level 2 had 25, 15 would be added.
        Assert.Equal((levels[1].Power - levels[0].Power, levels[1].Health), (CharacterSaveHandler.GetPower, rowan.Model.CurrentHealth));

        // What can't be skipped for free takes an advert that is watched to its end.
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { MaxFreeSkipSeconds = 0 };
        Train(camp);
        Skip(AdvertAnswer.Refused);
        // A refused advert must leave the timer as it was. The 20 seconds allow for the time
        // played while waiting for the advert.
        Assert.InRange(camp.Saves.GetSavedNPCBy(1)!.Timer, levels[2].UpgradeTimer.TotalSeconds - 20, levels[2].UpgradeTimer.TotalSeconds);
        Skip(AdvertAnswer.Granted);
        Claim(camp);

        Assert.Equal([new(1, 2), new(1, 3)], upgrades);
        Assert.Equal([UpgradeProgressType.Upgrade, UpgradeProgressType.Claim, UpgradeProgressType.Upgrade, UpgradeProgressType.Claim], steps);
        Assert.Equal(levels[2].Power - levels[0].Power, CharacterSaveHandler.GetPower);
        Assert.Empty(ResourcesSaveHandler.GetExistResources);
        Assert.False(camp.Shows<UpgradeNPCCanvas>());

        void Skip(AdvertAnswer answer)
        {
            // The answer has to be set before the tap. The wait makes sure an advert is ready, and
            // the four seconds afterwards let it run to its end.
            LocalAdNetwork.Answer = answer;
            camp.Run.Until(() => Vantrel.RewardedAvailable("rew_npc_upgrade"));
            camp.Tap<AdvertisementButton>(rowan);
            camp.Run.Run(4);
        }
    }

    [Fact]
    public void A_training_paid_for_as_a_wave_begins_goes_on_through_it_and_offers_its_claim_only_from_near()
    {
        using var camp = Camp.With(1);
        camp.Run.Give(camp.TrainingPrice(2));
        camp.Visit(camp.Rowan);

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        // Payment comes 0.45 seconds after the defence begins, when the call to the guard post and
        // the start of the training overlap. Two seconds later the training must have won.
        camp.Run.Run(0.45f);
        Train(camp);
        camp.Run.Run(2);
        Assert.Equal(NPCState.Upgrade, camp.Rowan.Model.CurrentState);

        camp.SkipTraining();
        // From afar the claim is hidden during a wave and shown between waves. Near him it can be
        // tapped even in a wave.
        camp.StepAside();
        Assert.False(camp.Shows<GeneralButton>(camp.Rowan));
        camp.EndWave();
        Assert.True(camp.Shows<GeneralButton>(camp.Rowan));
        camp.BeginWave();
        Assert.False(camp.Shows<GeneralButton>(camp.Rowan));

        camp.Visit(camp.Rowan);
        Claim(camp);
        // The second wave is still on, so after the claim he goes on guard instead of idling.
        Assert.Equal(NPCState.Guard, camp.Rowan.Model.CurrentState);
    }

    [Theory]
    [InlineData(1, 200, NPCState.Recovery, 1, 100)]
    [InlineData(1, 400, NPCState.Idle, 0, 0)]
    [InlineData(2, 200, NPCState.Upgrade, 2, 100)]
    [InlineData(2, 400, NPCState.Upgrade, 3, 0)]
    public void Time_away_counts_once(int saved, int secondsAway, NPCState state, int savedAfter, int secondsLeft)
    {
        var first = Camp.Open(world => world.Preferences.SetText(Camp.SaveKey, Camp.Stored(1, saved, 300, 1)));

        // The second restart lets no time pass. With 200 of 300 seconds gone 100 must remain, and
        // subtracting the absence again would end the timer. After 400 seconds a recovery is over,
        // while a training waits in state 3 for its claim, still at level 1.
        using var camp = first.Restart(secondsAway).Restart();

        var record = camp.Saves.GetSavedNPCBy(1)!;
        Assert.Equal((state, savedAfter, 1), (camp.Rowan.Model.CurrentState, (int)record.State, record.UpgradeLevel));
        // The 15 seconds below the expected value allow for the time played while the two games
        // start.
        Assert.InRange(record.Timer, secondsLeft - 15, secondsLeft);
        Assert.Equal(savedAfter == 3, camp.Shows<GeneralButton>(camp.Rowan));
    }

    [Fact]
    public void A_timer_catches_up_after_a_pause_offers_its_skip_only_from_near_and_ends_with_its_scene()
    {
        using var camp = Camp.Open(world => world.Preferences.SetText(Camp.SaveKey, Camp.Stored(1, 2, 300, 1)));
        camp.Visit(camp.Rowan);
        Assert.True(camp.Shows<AdvertisementButton>(camp.Rowan));
        camp.StepAside();
        Assert.False(camp.Shows<AdvertisementButton>(camp.Rowan));
        Assert.True(camp.Shows<TimerProgressBar>(camp.Rowan));

        camp.World.NotifyPause(true);
        ((ManualWall)camp.World.Wall).Pass(TimeSpan.FromSeconds(100));
        camp.World.NotifyPause(false);
        camp.Run.Step();
        // 300 seconds less the 100 that passed on the wall clock during the pause leave 200, minus
        // a little play.
        Assert.InRange(camp.Saves.GetSavedNPCBy(1)!.Timer, 195, 200);

        camp.World.Scenes.Load("hud");
        camp.Run.Step();
        // Taken after the old scene is gone. A timer that still ran would write a lower value
        // within the next three seconds.
        var stored = camp.World.Preferences.GetText(Camp.SaveKey);
        camp.Run.Run(3);
        Assert.Equal(stored, camp.World.Preferences.GetText(Camp.SaveKey));
    }

    private static void Train(Camp camp)
    {
        // The upgrade button belongs to the canvas shared by the run, while the claim button is
        // looked up on Rowan himself.
        camp.Tap<UpgradeButton>(camp.Run.Get<UpgradeNPCCanvas>());
        camp.Run.Run(0.1f);
    }

    private static void Claim(Camp camp)
    {
        camp.Tap<GeneralButton>(camp.Rowan);
        camp.Run.Run(0.1f);
    }
}
