/*
 * Plays pairs of screens on top of each other and checks that the clock is held until both are
 * answered. The theory takes each screen once as the lower one and goes through the others as the
 * upper one, all in one run. After opening both, it presses only buttons that the pointer could
 * really hit, until the clock is free. A separate test follows a cutscene that has to wait for the
 * defeat screen.
 */
using Engine;
using Game;
using Game.Core;
using Game.Data;
using Game.Events;
using Game.UI;
using Tests.Core;

namespace Tests.Publisher;

/// <summary>Whatever comes on top of whatever: the game stands still until the last of them is answered, and the pointer can answer all.</summary>
public sealed class OverlappingScreenTests
{
    /// <summary>The buttons that lead out of a screen.</summary>
    private static readonly string[] WaysOut = ["Head/Back", "Close", "Cancel", "Continue", "Answer", "Restart"];

    /// <summary>States of the level, which exclude each other.</summary>
    private static readonly string[] LevelStates = ["defeat", "turret choice"];

    /// <summary>
    /// The keys are also the cases of the theory, so a new entry is tested above and below the
    /// others without further code. Its way out must be known to IsWayOut or IsCard.
    /// </summary>
    private static readonly Dictionary<string, Action<GameRun>> Screens = new()
    {
        ["shop"] = _ => GameRun.Raise(new UIEvents.Shop.OnEnterPress()),
        ["offer"] = _ => GameRun.Raise(new UIEvents.NoAds.OnEnterPress()),
        ["roadmap"] = _ => GameRun.Raise(new UIEvents.LevelsRoadmap.OnEnterPress()),
        ["settings"] = run => run.Get<GameSettingsController>().EnterSettings(),
        ["level-up"] = run => run.Get<ICharacterLevelSystem>().LevelUp(),
        ["reward"] = _ => HobrineHandler.ShowReward(VantrelConfig.REW_PLACEMENT, null),
        ["interstitial"] = _ => HobrineHandler.ShowInterstitial(VantrelConfig.INT_PLACEMENT, null),
        ["store"] = run => run.Get<IProductCatalogue>().Request(run.World.Assets.Get<IAPProductSO>("few_gems")),
        ["consent"] = _ => Vantrel.ShowGDPRPopup(),
        ["defeat"] = _ =>
        {
            GameRun.Raise(new UIEvents.OnStartButton());
            GameRun.Raise(new CharacterEvents.OnCharacterHealthOver());
        },
        ["turret choice"] = run =>
        {
            GameRun.Raise(new InteractionEvents.OnUpgrade());
            GameRun.Raise(new UIEvents.OnUpgradesChoiceSet(ID: 1, Turrets: run.World.Assets.Get<TurretBuildData>("site_1").TurretDatas));
        },
        ["rating"] = run =>
        {
            // The rating is asked for only once, but this screen has to come up again for each
            // pair.
            run.World.Preferences.Delete(RatePopupController.RatePopupShownKey);
            RatePopupController.ShowRatePopup();
        },
    };

    public static TheoryData<string> Lowest => [.. Screens.Keys];

    [Theory]
    [MemberData(nameof(Lowest))]
    public void Every_screen_on_top_of_this_one_can_be_left_and_then_the_game_goes_on(string lowest)
    {
        using var run = GameRun.InFirstLevel(levelUps: true, scene: "bare_yard", interruptions: true);

        // Leaves out the screen itself and the pair of two level states, which cannot occur
        // together.
        foreach (var upper in Screens.Keys.Where(upper => upper != lowest && !(LevelStates.Contains(upper) && LevelStates.Contains(lowest))))
        {
            // Adverts must be ready before the lower screen opens, because the clock is held from
            // then on.
            if (lowest == "interstitial" || upper == "interstitial")
                run.UntilLater(() => Vantrel.InterstitialAvailable(VantrelConfig.INT_PLACEMENT));

            run.Until(() => Vantrel.RewardedAvailable(VantrelConfig.REW_PLACEMENT));
            Screens[lowest](run);
            run.Run(seconds: 0.6f);
            Screens[upper](run);
            run.Run(seconds: 0.6f);
            Assert.True(run.World.Time.IsHeld, $"The game runs behind {upper} on {lowest}.");

            // Each try waits a second and presses at most one button; with none in reach it merely
            // waits. Ways out are preferred, and a card is taken only where there is none. Twelve
            // tries without a free clock count as a dead end.
            for (var tries = 0; run.World.Time.IsHeld; tries++)
            {
                Assert.True(tries < 12, $"There is no way out of {upper} on {lowest}.");
                run.Run(seconds: 1);

                if ((Reachable(run).FirstOrDefault(IsWayOut) ?? Reachable(run).FirstOrDefault(IsCard)) is { } button)
                    run.Click(button);
            }

            // Long enough for the blackout after a defeat.
            run.Run(seconds: lowest == "defeat" || upper == "defeat" ? 4 : 1);
            // A reachable settings button shows that no leftover panel covers the game. The next
            // pair starts in this same run and relies on it.
            Assert.True(run.World.Time.Scale == 1 && Reachable(run).Any(button => button.Get<GameSettingsButton>() is not null), $"{upper} on {lowest} is not gone.");
        }

        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_cutscene_waits_until_the_question_that_holds_the_clock_is_answered()
    {
        using var run = GameRun.InBareYard();
        GameRun.Raise(new UIEvents.OnCutsceneUIActivate());
        GameRun.Raise(new LevelEvents.OnLoseEnter());

        // The cutscene ends and a new one is asked for while the defeat screen is up. The new one
        // must be remembered without being shown, and appear once the restart has closed the
        // defeat screen.
        GameRun.Raise(new UIEvents.OnCutsceneUIDeactivate());
        GameRun.Raise(new UIEvents.OnCutsceneUIActivate());
        Assert.Equal((true, false), (run.Get<LoseUIController>().IsRunning, run.Get<CutsceneUIController>().IsRunning));

        GameRun.Raise(new LevelEvents.OnRestart(IsReviev: true));
        Assert.Equal((false, true), (run.Get<LoseUIController>().IsRunning, run.Get<CutsceneUIController>().IsRunning));

        GameRun.Raise(new UIEvents.OnCutsceneUIDeactivate());
        Assert.True(run.Get<UISMController>().IsInGame);
    }

    /// <summary>
    /// Compares only the end of the path, without a slash before it, so a name such as "PopupClose"
    /// would count as well.
    /// </summary>
    private static bool IsWayOut(Button button) => WaysOut.Any(button.Object.Path.EndsWith) || button.Get<BaseApplyButton>() is not null;

    /// <summary>
    /// Cards are a choice and not an exit, but a screen that offers nothing else is left by taking
    /// one.
    /// </summary>
    private static bool IsCard(Button button) => button.Object.GetInParents<PerkCardsPanel>() is not null || button.Get<PreviewTurretBuyButton>() is not null;

    /// <summary>
    /// A button counts if its middle has a place on the screen and the topmost element there
    /// belongs to that same button; one beneath another panel drops out. The buttons are collected
    /// at the call but tested while the result is read, so call it anew after each step.
    /// </summary>
    private static IEnumerable<Button> Reachable(GameRun run)
    {
        var buttons = new List<Button>();
        run.World.Objects.FindAll(buttons);
        return buttons.Where(button => UserInterface.PlaceOf(button.Rect, new(0.5f)) is { } place && run.World.Ui.ElementAt(place)?.Object.GetInParents<Button>() == button);
    }
}
