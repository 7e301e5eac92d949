using Game.Events;
using Game.UI;

namespace Game.Core;

/// <summary>The HUD. The other screens open from here, and now and then the offer to play without adverts.</summary>
public sealed class InGameUIState : BaseConcreteUIState<InGameUIController>
{
    /// <summary>What completed the task may have brought a reward, which the offer would hide.</summary>
    private const float SecondsBeforeOffer = 4;

    private readonly CoroutineHandler _coroutineHandler;
    private Routine? _offerWait;
    private bool _isNoAdsAfterInterShowed;
    private bool _isOfferPostponed;

    public InGameUIState(UISMController controller, InGameUIController uiController, CoroutineHandler coroutineHandler)
        : base(controller, uiController)
    {
        _coroutineHandler = coroutineHandler;

        Listeners
            .On<UIEvents.Shop.OnEnterPress>(_ => controller.SetState(UIType.Shop))
            .On<UIEvents.NoAds.OnEnterPress>(_ => controller.SetState(UIType.NoAdsPropose))
            .On<UIEvents.LevelsRoadmap.OnEnterPress>(_ => controller.SetState(UIType.LevelsRoadmap))
            .On<HobrineEvents.OnNoAdsShow>(OnNoAdsShow)
            .On<HobrineEvents.OnNoAdsInterShow>(OnNoAdsInterShow);
    }

    public override void Enter()
    {
        base.Enter();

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
        _coroutineHandler.KillCoroutine(_offerWait);
        EventHolder<UIEvents.OnInGameExit>.CallEvent(new());
        TaskSaveHandler.OnInitialized -= NoAdsOfferInitialize;
        TaskSaveHandler.OnTaskIndexUpdate -= OnTaskIndexUpdate;
    }

    private static bool IsOfferLevelPassed => TaskSaveHandler.AnalyticsTaskIndex > Vantrel.remoteConfig.NoAdsAsOfferShowAfterLevel;

    private void NoAdsOfferInitialize()
    {
        TaskSaveHandler.OnInitialized -= NoAdsOfferInitialize;

        if (!Vantrel.remoteConfig.IsNoAdsAfterFirstInter && !IsOfferLevelPassed)
            TaskSaveHandler.OnTaskIndexUpdate += OnTaskIndexUpdate;
    }

    private void OnTaskIndexUpdate()
    {
        if (!IsOfferLevelPassed)
            return;

        TaskSaveHandler.OnTaskIndexUpdate -= OnTaskIndexUpdate;
        ScheduleOffer();
    }

    /// <summary>
    /// Meanwhile a choice of turrets or a defeat may take the screen. Then the offer waits until the HUD is back: the level
    /// would go on waiting for an answer from a screen that the offer has closed.
    /// </summary>
    private void ScheduleOffer()
    {
        _isOfferPostponed = true;
        _offerWait = _coroutineHandler.DelayedCoroutine(SecondsBeforeOffer, ShowPostponedOffer);
    }

    /// <summary>
    /// The offer also waits for the end of a camera flight, such as the one to the house that has just completed the
    /// task.
    /// </summary>
    private void ShowPostponedOffer()
    {
        if (!_isOfferPostponed)
            return;

        if (InputEvents.IsInputOn())
            ShowNoAdsOffers();
        else
            _offerWait = _coroutineHandler.DelayedCoroutine(delay: 1, ShowPostponedOffer);
    }

    private void ShowNoAdsOffers()
    {
        _isOfferPostponed = false;
        _isNoAdsAfterInterShowed = true;

        if (!Vantrel.noAds)
            controller.SetState(UIType.NoAdsPropose);
    }

    private void OnNoAdsShow(HobrineEvents.OnNoAdsShow e)
    {
        if (Vantrel.remoteConfig.IsNoAdsAfterFirstInter)
            ShowNoAdsOffers();
    }

    private void OnNoAdsInterShow(HobrineEvents.OnNoAdsInterShow e)
    {
        if (Vantrel.remoteConfig.IsNoAdsAfterInterOneTimePerSession && !_isNoAdsAfterInterShowed && IsOfferLevelPassed)
            ShowNoAdsOffers();
    }
}
