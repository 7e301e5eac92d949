/*
 * Checks the timed damage boosts offered on the HUD: when the tool or the gun is offered, how long
 * a boost lasts, and how it relates to waves, restarts, perks and lasting purchases. Tests find
 * the offer beneath the in-game UI, click it and read the remaining seconds from the save
 * handlers. Waiting goes through SecondsUntil, which moves the game clock on, so each measurement
 * begins where the previous one ended. Two tests pass the data folder of one run to the next to
 * see what was saved.
 */
using System.Numerics;
using Engine;
using Game;
using Game.Data;
using Game.Entity.Tool;
using Game.Events;
using Game.UI;
using Tests.Core;
using Tests.Progression;

namespace Tests.Hud;

public sealed class BoostOfferTests
{
    [Fact]
    public void The_first_tool_boost_is_free_and_survives_a_restart_and_the_next_one_costs_an_advert()
    {
        // Both runs use this folder. The first is disposed at the end of its block, before the
        // second reads what it left.
        var files = new DataFolder();

        using (var first = GameRun.InFirstLevel(files, scene: "bare_yard"))
        {
            Assert.Equal(60, SecondsUntil(first, () => Offer(first) is not null));
            Assert.Equal("x2 Damage FREE", Words(Offer(first)!));
            first.Click(Offer(first)!);
            Assert.Equal((180, null), (GeneralSaveHandler.GetToolMultiplyDuration, Offer(first)));
            // 85 of the 180 seconds are used up, so the next run must resume with 95 rather than
            // with a full or an empty boost.
            first.UntilLater(() => GeneralSaveHandler.GetToolMultiplyDuration == 95);
        }

        using var run = GameRun.InFirstLevel(files, scene: "bare_yard");
        var (starts, ends) = (GameRun.Hear<CharacterEvents.StartToolMultiply>(), GameRun.Hear<CharacterEvents.CompleteToolMultiply>());
        run.Step();
        // The bar measures against the full duration, not against what was left at the restart: 95
        // / 180 is about 0.53.
        Assert.Equal(95 / 180f, run.World.Objects.Find<MultiplierProgress>()!.Object.Find("Bar/Fill")!.Get<Image>()!.Fill, tolerance: 0.01f);
        Assert.Equal(95, SecondsUntil(run, () => ends.Count > 0));
        // Tuple elements are evaluated from left to right, so the duration is read before the 60
        // seconds pass.
        Assert.Equal((0, 60), (GeneralSaveHandler.GetToolMultiplyDuration, SecondsUntil(run, () => Offer(run) is not null)));
        Assert.Equal("x2 Damage BOOST", Words(Offer(run)!));

        foreach (var answer in new[] { AdvertAnswer.Unavailable, AdvertAnswer.Refused, AdvertAnswer.Granted })
        {
            // Checked before each answer, this shows that neither the resumed boost nor an
            // unavailable or refused advert has started a new one. The offer also has to remain
            // after those two answers, or the next click would find nothing.
            Assert.Empty(starts);
            LocalAdNetwork.Answer = answer;
            run.Click(Offer(run)!);
            run.Run(seconds: 4);
        }

        Assert.Single(starts);
    }

    [Fact]
    public void The_gun_is_offered_in_a_wave_and_the_tool_outside_of_it_and_a_boost_outlasts_the_wave()
    {
        using var run = GameRun.InBareYard();
        var ends = GameRun.Hear<CharacterEvents.CompleteWeaponMultiply>();
        SecondsUntil(run, () => Offer(run) is not null);

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        Assert.Equal(3, SecondsUntil(run, () => Offer(run) is not null));
        Assert.Contains("Gun boost", Offer(run)!.Object.Path);

        // A wave may end behind another screen.
        run.Get<InGameUIController>().Deactivate();
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        run.Get<InGameUIController>().Activate();
        Assert.Null(Offer(run));
        // A revival puts the player back into the wave, so the gun is on offer again without
        // another wait.
        GameRun.Raise(new LevelEvents.OnReviveComplete());
        run.Step();
        run.Click(Offer(run)!);
        // The gun boost is running by now. It must go on for its full 180 seconds although the
        // wave is over.
        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());

        Assert.Equal(180, SecondsUntil(run, () => ends.Count > 0));
        Assert.Contains("Tool boost", Offer(run)!.Object.Path);
    }

    [Fact]
    public void A_tool_boost_that_ends_in_a_wave_is_offered_again_only_after_it()
    {
        using var run = GameRun.InBareYard();
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { ToolMultiplyEffectDuration = 5 };
        SecondsUntil(run, () => Offer(run) is not null);
        run.Click(Offer(run)!);
        var ends = GameRun.Hear<CharacterEvents.CompleteToolMultiply>();

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        // The tool boost ends after 5 seconds, which leaves 65, more than the usual wait of 60. A
        // tool offer would therefore be visible by now if the wave did not hold it back.
        run.Run(seconds: 70);
        Assert.Single(ends);
        Assert.Equal("Gun boost", Assert.Single(Offers(run)).Transform.Parent!.Object.Name);

        GameRun.Raise(new WaveEvents.OnLevelDefenceExit());
        // The wait starts anew when the wave ends; the time spent in the wave does not count
        // towards it.
        Assert.Equal(60, SecondsUntil(run, () => Offer(run) is not null));
        Assert.Equal("Tool boost", Assert.Single(Offers(run)).Transform.Parent!.Object.Name);
    }

    [Theory]
    [InlineData("FirstLevel")]
    [InlineData("Depot")]
    public void Boosts_that_were_bought_for_good_multiply_the_damage_in_every_later_scene(string scene)
    {
        using var first = GameRun.InBareYard();
        // Read before the purchase, as the plain value is the base for the doubled one below.
        var plain = first.Find<ToolController>().Damage;
        PurchasesSaveHandler.PurchaseToolDamage();
        PurchasesSaveHandler.PurchaseGunDamage();
        // The run has to end before the next one opens the same files. The using declaration
        // disposes it a second time at the end of the test.
        first.Dispose();

        using var yard = new Character.Yard(GameRun.InFirstLevel(first.Files, scene: scene));
        var enemy = yard.PutEnemy(new Vector3(0, 0, 4));
        var doubled = $"hit {2 * yard.World.Assets.Get<WeaponData>("gun_1").Damage}";
        yard.Run.Until(() => enemy.Diary.Contains(doubled));
        Assert.Equal(2 * plain, yard.Run.Find<ToolController>().Damage);
    }

    [Fact]
    public void The_end_of_a_timed_boost_does_not_take_away_a_lasting_one_that_was_bought_meanwhile()
    {
        using var run = GameRun.InBareYard();
        VantrelManager.remoteConfig = Vantrel.remoteConfig with { ToolMultiplyEffectDuration = 5 };
        SecondsUntil(run, () => Offer(run) is not null);
        run.Click(Offer(run)!);
        var ends = GameRun.Hear<CharacterEvents.CompleteToolMultiply>();

        GameRun.Raise(new UIEvents.Shop.OnEnterPress());
        run.Find<ToolDamageForeverProposition>().GetProposition();
        GameRun.Raise(new UIEvents.Shop.OnExitPress());
        // One second more than the timed boost lasts, so its end would have been heard if the
        // purchase had not replaced it.
        run.Run(seconds: 6);

        Assert.Equal((0, null), (ends.Count, run.World.Objects.Find<BaseToolMultiplier>()));
    }

    /// <summary>
    /// A bonus of 50 percent turns 180 seconds into 270. The other boost must keep its 180, which
    /// shows that the perks do not mix.
    /// </summary>
    [Theory]
    [InlineData("tool_booster_time", 270, 180)]
    [InlineData("gun_booster_time", 180, 270)]
    public void A_perk_lengthens_its_own_boost(string perk, int toolSeconds, int gunSeconds)
    {
        using var run = GameRun.InBareYard();
        run.SetBonus(perk, 50);
        run.Grant(perk);
        SecondsUntil(run, () => Offer(run) is not null);
        run.Click(Offer(run)!);
        Assert.Equal(toolSeconds, GeneralSaveHandler.GetToolMultiplyDuration);

        GameRun.Raise(new WaveEvents.OnLevelDefenceEnter());
        SecondsUntil(run, () => Offer(run) is not null);
        run.Click(Offer(run)!);
        Assert.Equal(gunSeconds, GeneralSaveHandler.GetWeaponMultiplyDuration);
    }

    /// <summary>
    /// Null when the HUD has no offer, which the waits use as their condition.
    /// </summary>
    private static Multiplier? Offer(GameRun run) => run.Get<InGameUIController>().Object.GetInChildren<Multiplier>();

    /// <summary>
    /// Collects all offers, so that a test can prove there is no second one beside the first.
    /// </summary>
    private static List<Multiplier> Offers(GameRun run)
    {
        var offers = new List<Multiplier>();
        run.Get<InGameUIController>().Object.GetAllInChildren(offers);
        return offers;
    }

    private static string Words(Multiplier offer)
    {
        var labels = new List<Label>();
        offer.Object.GetAllInChildren(labels);
        return string.Join(' ', labels.Select(label => label.Text));
    }

    private static int SecondsUntil(GameRun run, Func<bool> condition)
    {
        var start = run.World.Time.Now;
        run.UntilLater(condition);
        return (int)Math.Round(run.World.Time.Now - start);
    }
}
