/*
 * Runs the HUD, opens the shop, the no-ads offer and the roadmap on their buttons, and decides
 * when the offer comes unasked. That happens when the task index passes a remote limit, or on one
 * of two Hobrine events if the remote config allows it. The first way goes through ScheduleOffer,
 * which waits a frame; the events show the offer directly. The state object outlives a single
 * visit to the HUD, so its two flags carry over to the next.
 */
using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>The HUD. The other screens open from here, and now and then the offer to play without adverts.</summary>
public sealed class InGameUIState(UISMController controller, InGameUIController uiController, CoroutineHandler coroutineHandler)
    : BaseConcreteUIState<InGameUIController>(controller, uiController)
{
    /// <summary>
    /// Set by offers that come unasked and not reset here; one opened by its button does not count.
    /// </summary>
    private bool _isNoAdsAfterInterShowed;
    /// <summary>
    /// True from the moment an offer is due until one is shown unasked. Exit leaves it alone, so
    /// that the next Enter can try again.
    /// </summary>
    private bool _isOfferPostponed;

    public override void Enter()
    {
        base.Enter();
        EventHolder<UIEvents.Shop.OnEnterPress>.AddListener(OnShopPress);
        EventHolder<UIEvents.NoAds.OnEnterPress>.AddListener(OnNoAdsPress);
        EventHolder<UIEvents.LevelsRoadmap.OnEnterPress>.AddListener(OnLevelsRoadmapPress);
        EventHolder<HobrineEvents.OnNoAdsShow>.AddListener(OnNoAdsShow);
        EventHolder<HobrineEvents.OnNoAdsInterShow>.AddListener(OnNoAdsInterShow);

        // A postponed offer goes first, since its limit has already been passed. Otherwise the
        // task index can be judged only once the task saves are initialized, now or later.
        if (_isOfferPostponed)
            ScheduleOffer();
        else if (TaskSaveHandler.IsInitialized)
            NoAdsOfferInitialize();
        else
            TaskSaveHandler.OnInitialized += NoAdsOfferInitialize;

        EventHolder<UIEvents.OnInGameEnter>.CallEvent(new());
    }

    public override void Exit()
    {
        base.Exit();
        EventHolder<UIEvents.Shop.OnEnterPress>.RemoveListener(OnShopPress);
        EventHolder<UIEvents.NoAds.OnEnterPress>.RemoveListener(OnNoAdsPress);
        EventHolder<UIEvents.LevelsRoadmap.OnEnterPress>.RemoveListener(OnLevelsRoadmapPress);
        EventHolder<HobrineEvents.OnNoAdsShow>.RemoveListener(OnNoAdsShow);
        EventHolder<HobrineEvents.OnNoAdsInterShow>.RemoveListener(OnNoAdsInterShow);
        EventHolder<UIEvents.OnInGameExit>.CallEvent(new());
        // Enter may have subscribed either of these or neither. Removing a handler that is not
        // there does nothing, so no check is needed.
        TaskSaveHandler.OnInitialized -= NoAdsOfferInitialize;
        TaskSaveHandler.OnTaskIndexUpdate -= OnTaskIndexUpdate;
    }

    /// <summary>
    /// Strictly greater: with a limit of 5, index 5 does not pass and index 6 does.
    /// </summary>
    private static bool IsOfferLevelPassed => TaskSaveHandler.AnalyticsTaskIndex > Vantrel.remoteConfig.NoAdsAsOfferShowAfterLevel;

    private void NoAdsOfferInitialize()
    {
        TaskSaveHandler.OnInitialized -= NoAdsOfferInitialize;

        // Waits for the limit only if it still lies ahead. If it is already passed on entering, or
        // the config ties the offer to the first inter, nothing is subscribed.
        if (!Vantrel.remoteConfig.IsNoAdsAfterFirstInter && !IsOfferLevelPassed)
            TaskSaveHandler.OnTaskIndexUpdate += OnTaskIndexUpdate;
    }

    private void OnTaskIndexUpdate()
    {
        if (!IsOfferLevelPassed)
            return;

        // Removed at once, since later updates also lie past the limit and would schedule the
        // offer again.
        TaskSaveHandler.OnTaskIndexUpdate -= OnTaskIndexUpdate;
        ScheduleOffer();
    }

    /// <summary>
    /// Until the end of the frame, a choice of turrets or a defeat may take the screen. Then the offer waits until the HUD
    /// is back: the level would go on waiting for an answer from a screen that the offer has closed.
    /// </summary>
    private void ScheduleOffer()
    {
        _isOfferPostponed = true;

        coroutineHandler.FrameDelayedCoroutine(() =>
        {
            // Two visits to the HUD in one frame can leave two of these waiting; the first to show
            // the offer clears the flag for the other. If the HUD is not current, the flag stays
            // set for the next Enter.
            if (_isOfferPostponed && controller.IsInGame)
                ShowNoAdsOffers();
        });
    }

    private void ShowNoAdsOffers()
    {
        // Cleared before the switch, so that the return from the offer to the HUD does not
        // schedule it again.
        _isOfferPostponed = false;
        _isNoAdsAfterInterShowed = true;
        controller.SetState(UIType.NoAdsPropose);
    }

    private void OnShopPress(UIEvents.Shop.OnEnterPress e) => controller.SetState(UIType.Shop);

    private void OnNoAdsPress(UIEvents.NoAds.OnEnterPress e) => controller.SetState(UIType.NoAdsPropose);

    private void OnLevelsRoadmapPress(UIEvents.LevelsRoadmap.OnEnterPress e) => controller.SetState(UIType.LevelsRoadmap);

    private void OnNoAdsShow(HobrineEvents.OnNoAdsShow e)
    {
        // Asks neither for the level limit nor for an earlier offer, unlike the handler below.
        if (Vantrel.remoteConfig.IsNoAdsAfterFirstInter)
            ShowNoAdsOffers();
    }

    private void OnNoAdsInterShow(HobrineEvents.OnNoAdsInterShow e)
    {
        if (Vantrel.remoteConfig.IsNoAdsAfterInterOneTimePerSession && !_isNoAdsAfterInterShowed && IsOfferLevelPassed)
            ShowNoAdsOffers();
    }
}
