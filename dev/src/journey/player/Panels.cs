using Game.Components;
using Game.ShelterHelicopter;
using Game.UI;

namespace Dev.Journeys;

/// <summary>Knows which button leads on, in the windows that stop the game and in the panels of the places.</summary>
public sealed class Panels(Session session, Hand hand, RandomSource whims)
{
    /// <summary>Some players watch adverts to skip timers, and some only take the free skips.</summary>
    private readonly bool _watchesAdverts = whims.Whole(0, 1) == 0;

    /// <summary>A tap on it shows where to go, or where to find what is missing.</summary>
    public Control? TaskCard => hand.ControlsOf<TaskButton>().FirstOrDefault();

    public bool IsTaskShown => session.Find<TaskButton>() is not null;

    private bool IsTimeToLeave => session.Find<TaskController>()?.CurrentTask is SohaWardrobeLeaveTask;

    /// <summary>Answers a window that waits for the player, if there is one.</summary>
    public bool Answer() =>
        AnswerPublisher()
        || TakePerk()
        || ChooseTurret()
        || AnswerDefeat()
        || AnswerFarewell()
        || AcceptRaidResult()
        || CloseWindow()
        || FollowTutorialHand();

    /// <summary>Presses what brings the place where he stands one step on, if anything does.</summary>
    public bool Operate() =>
        hand.Tap<ClaimButton>()
        || hand.Tap<ToolClaimButton>()
        || hand.Tap<ApplyFixPanelButton>()
        || hand.Tap(hand.ControlsOf<ShelterUpgradeCanvas>().FirstOrDefault(button => button.Object.Name is "Build" or "Claim button"))
        || hand.Tap<RescueNPCCanvas>()
        || hand.Tap(hand.ControlsOf<TimerNPCCanvas>().FirstOrDefault(button => button.Object.Name == "Claim"))
        || (IsTimeToLeave && hand.Tap<LeaveNPCCanvas>())
        || hand.Tap(hand.ControlsOf<FixButton>().FirstOrDefault(CanPay))
        || hand.Tap<TurretUpgradeButton>()
        || hand.Tap<UpgradeButton>()
        || hand.Tap<RaidLoadingCanvas>()
        || hand.Tap<RaidResqueCanvas>()
        || hand.Tap(hand.ControlsOf<AdvertisementButton>().FirstOrDefault(skip => _watchesAdverts || IsFree(skip)));

    /// <summary>Accepts the offer of a workshop, the crafting station or the signal fire. Only for a player who has come with the price.</summary>
    public bool Order() => hand.Tap<UpgradeToolButton>() || hand.Tap<CraftButton>() || hand.Tap<LandHelicopterUI>();

    /// <summary>The button of an offer that he can't pay for. CRAFT is locked only while the slider beside it has nothing to choose.</summary>
    public Control? LockedOffer => hand.ControlsOf<TurretUpgradeButton>()
        .Concat(hand.ControlsOf<UpgradeToolButton>())
        .Concat(hand.ControlsOf<UpgradeButton>())
        .Concat(hand.ControlsOf<LandHelicopterUI>())
        .Concat(hand.ControlsOf<CraftButton>().Where(craft => craft.Object.GetInParents<CraftSwapController>()!.Object.GetInChildren<Slider>() is { Max: 0 }))
        .FirstOrDefault();

    public Control? MagnifierOf(ResourceData resource) =>
        hand.ControlsOf<RepairSearchButton>().FirstOrDefault(glass => glass.Object.GetInParents<RequestWindowController>()!.Data == resource);

    private bool TapAny<T>() where T : Component => hand.ControlsOf<T>().ToList() is [_, ..] choices && hand.Tap(whims.Pick(choices));

    /// <summary>Closes interstitials, and answers the store and the rating popup either way.</summary>
    private bool AnswerPublisher() =>
        hand.Tap(hand.ControlsOf<AdvertCard>().FirstOrDefault(button => button.Object.Name == "Continue"))
        || TapAny<StoreQuestion>()
        || TapAny<CustomRatePopupUI>();

    /// <summary>Leaves a window that has stopped the game, such as the shop or the settings, by the button in its corner.</summary>
    private bool CloseWindow() => session.World.Time.IsHeld
        && hand.Tap(hand.Reachable.FirstOrDefault(control => control.Object.Name == "Close" || control.Object.Path.EndsWith("/Head/Back", StringComparison.Ordinal)));

    /// <summary>Reads both cards before he takes one.</summary>
    private bool TakePerk()
    {
        if (!session.All<PerkCardsPanel>().Any())
            return false;

        session.Run(seconds: 1.5f);
        TapAny<PerkCard>();
        return true;
    }

    private bool ChooseTurret()
    {
        if (!TapAny<PreviewTurretBuyButton>())
            return false;

        session.Run(seconds: 1);
        hand.Tap<BaseApplyButton>();
        return true;
    }

    /// <summary>Reads the result before he goes home.</summary>
    private bool AcceptRaidResult()
    {
        if (hand.ControlsOf<RaidReturnCanvas>().FirstOrDefault(button => button.Object.Name == "Confirm") is not { } goHome)
            return false;

        session.Run(seconds: 2);
        return hand.Tap(goHome);
    }

    private bool AnswerFarewell() =>
        hand.Tap(hand.ControlsOf<LeaveVerificationCanvas>().FirstOrDefault(button => button.Object.Name == (IsTimeToLeave ? "Confirm" : "Refuse")));

    private bool AnswerDefeat() => hand.ControlsOf<RestartButton>().Any() && (whims.Whole(0, 1) == 0 ? hand.Tap<ReviveButton>() : hand.Tap<RestartButton>());

    /// <summary>Taps the control on which a tutorial's hand is tapping.</summary>
    private bool FollowTutorialHand() => session.All<HandTutorial>()
        .Select(shown => UserInterface.PlaceOf((UiRect)shown.Transform, new Vector2(0.5f)))
        .OfType<Vector2>()
        .Select(place => hand.ControlNear(place))
        .Any(control => hand.Tap(control));

    private static bool CanPay(Control button) => ResourcesSaveHandler.IsResource(button.Object.GetInParents<RequestWindowController>()!.Data!);

    private static bool IsFree(Control skip) => skip.Object.Find("Free") is { IsActive: true };
}
