/*
 * Shows the shelter's panels as UI events ask for them and hands presses back through the
 * delegates that came with those events. The buttons are wired once in OnCreate and call whichever
 * delegate is stored at the time of the press. _isPriceShown guards the price: updates, hiding and
 * payments pass only while it is set. Once an anchor is known, the price and progress panels are
 * moved to it after each frame.
 */
using Game.Components;
using Game.Events;
using Game.Shelter;
using static Game.Shelter.ShelterEvents.ShelterUpgrade.UI;

namespace Game.UI;

/// <summary>
/// The shelter's panels: the price with its start button, then the timer with its skips and the claim. It holds no rules; the
/// shelter says what to show and what a press does. It listens from its creation on, also while it is switched off.
/// </summary>
[Priority(1)]
public sealed class ShelterUpgradeCanvas : Component
{
    [Authored] private readonly SmoothUIFader _resourceFader = null!;
    [Authored] private readonly CanvasGroup resourceContent = null!;

    /// <summary>A price with more resources than windows can never be paid.</summary>
    [Authored, FillsItself] private readonly List<RequestWindowController> resourcesRequestWindows = [];
    [Authored] private readonly CanvasGroup startBuildingContent = null!;
    [Authored] private readonly BaseButton startBuildingButton = null!;

    [Authored] private readonly CanvasGroup progressContent = null!;
    [Authored] private readonly UiRect _progressBody = null!;
    [Authored, FillsItself] private readonly ProgressBar progressBar = null!;
    [Authored] private readonly Image _buildingIcon = null!;
    [Authored] private readonly Label progressTimerText = null!;
    [Authored] private readonly BaseButton claimButton = null!;

    /// <summary>Takes the place of the claim button while the player is away from a finished build.</summary>
    [Authored] private readonly SceneObject _readyMark = null!;
    [Authored, FillsItself] private readonly AdvertisementButton _advButton = null!;
    [Authored, FillsItself] private readonly GemButton _gemButton = null!;

    [Inject] private readonly RoomBelowHud _room = null!;

    /// <summary>
    /// These four stay null until the matching panel is first shown. Each later showing replaces
    /// its delegate, and hiding a panel doesn't clear it.
    /// </summary>
    private ShelterController.OnPaymentDelegate? onPayment;
    private ShelterController.OnStartBuildingDelegate? onStartBuilding;
    private ShelterController.OnSkipBuildingDelegate? onSkipBuilding;
    private ShelterController.OnClaimDelegate? onClaim;
    private Transform? uiWorldAnchor;
    private Listeners _listeners = null!;
    /// <summary>
    /// Seconds now written in the timer label; -1 stands for none yet, so that even a first value
    /// of 0 gets written.
    /// </summary>
    private int _shownSeconds = -1;

    /// <summary>False already while the price fades out.</summary>
    private bool _isPriceShown;

    protected override void OnCreate()
    {
        foreach (var part in (Component[])[resourceContent, startBuildingContent, progressContent, claimButton, _advButton, _gemButton])
            part.Object.SetActive(false);

        // All these lie below the canvas and end with it.
        resourcesRequestWindows.ForEach(window => window.Model.OnClick += () => Pay(window));
        // The lambda reads the field at the press. Subscribing the delegate itself would bind the
        // null it holds at this point.
        startBuildingButton.Subscribe(() => onStartBuilding?.Invoke());
        _advButton.Subscribe(() => onSkipBuilding?.Invoke());
        claimButton.Subscribe(() => onClaim?.Invoke());

        // The listeners that start with a condition run only while it holds: an update can't
        // refill a price that is fading out, and a second hide can't start the fade again. An
        // update without a list of needs counts as an empty one and switches all windows off.
        _listeners = new Listeners()
            .On<SetUIAnchor>(e => uiWorldAnchor = e.UIAnchor)
            .On<ResourceUI.OnShowUI>(ShowPrice)
            .On<ResourceUI.OnUpdateUI>(_ => _isPriceShown, e => FillWindows(e.NeedResources ?? [], e.SpendResources))
            .On<ResourceUI.OnHideUI>(_ => _isPriceShown, _ => HidePrice())
            .On<StartBuildingUI.OnShowUI>(ShowStart)
            .On<StartBuildingUI.OnHideUI>(_ => startBuildingContent.Object.SetActive(false))
            .On<TimerBuildingUI.OnShowUI>(ShowTimer)
            .On<TimerBuildingUI.OnHideUI>(_ => progressContent.Object.SetActive(false))
            .On<TimerBuildingUI.OnShowSkipUI>(e => ShowSkips(e.Timer))
            .On<TimerBuildingUI.OnHideSkipUI>(_ => HideSkips())
            .On<TimerBuildingUI.OnInitializeTimer>(e => InitializeTimer(e.Timer))
            .On<TimerBuildingUI.OnUpdateTimer>(e => UpdateTimer(e.Timer))
            .On<TimerBuildingUI.OnComplete>(_ => progressBar.Deactivate())
            .On<ClaimUI.OnShowUI>(ShowClaim)
            .On<ClaimUI.OnHideUI>(_ => HideClaim());

        _listeners.Add();
    }

    protected override void OnAfterFrame()
    {
        if (uiWorldAnchor is null)
            return;

        var canvas = (UiRect)Transform;
        ((UiRect)resourceContent.Transform).AnchoredPosition = Converter.ConvertWorldPositionToCanvas(uiWorldAnchor.Position, canvas).AsVector2();
        // The price sits right on the anchor's canvas point, while this panel leaves its place to
        // _room, which gets the world position and the body of the panel.
        _room.Place((UiRect)progressContent.Transform, uiWorldAnchor.Position, canvas, _progressBody);
    }

    /// <summary>
    /// Pairs with the Add in OnCreate; without it, events would still reach a canvas that is gone.
    /// </summary>
    protected override void OnDestroy() => _listeners.Remove();

    private static void Fill(RequestWindowController window, ResourceCapacity need, int paid)
    {
        // Only a window that is off plays its entrance, so an update of the price doesn't animate
        // the visible ones again.
        if (!window.Object.IsSwitchedOn)
            window.SetActiveWithAnimation();

        window.Init(need.Data);
        window.SetCounter(paid, need.Capacity);
        window.SetIcon(need.Data.Icon);

        // Full payment is checked first, so a paid window stays completed even when the player has
        // none of the resource left. With a need of 10, paid 10 is completed; paid 4 is available
        // or unavailable, depending on what the player owns.
        if (paid >= need.Capacity)
            window.SetAsCompleted();
        else if (ResourcesSaveHandler.IsResource(need.Data))
            window.SetAsAvailable();
        else
            window.SetAsUnavailable();
    }

    private void ShowPrice(ResourceUI.OnShowUI price)
    {
        // Stored before the early return, so that a repeated show still swaps the payment delegate
        // although it leaves the visible windows as they are.
        onPayment = price.OnPayment;

        if (_isPriceShown)
            return;

        _isPriceShown = true;
        resourceContent.Object.SetActive(true);
        _resourceFader.Appear();
        // Switches off what an earlier price left on, so that Fill sees each needed window as new
        // and plays its entrance.
        resourcesRequestWindows.ForEach(static window => window.Deactivate());
        FillWindows(price.NeedResources, price.SpendResources);
    }

    // A window that stays is not switched off in between: that would take the button from under the player's finger.
    private void FillWindows(IReadOnlyList<ResourceCapacity> needResources, IReadOnlyList<ResourceCapacity> spendResources)
    {
        // Zip ends with the shorter list, so needs beyond the last window are not shown. A
        // resource missing from the spent list gives a default entry with capacity 0, which counts
        // as nothing paid.
        foreach (var (window, need) in resourcesRequestWindows.Zip(needResources))
            Fill(window, need, spendResources.FirstOrDefault(spent => spent.Data == need.Data).Capacity);

        // With three windows and two needs, this switches off the third.
        foreach (var spare in resourcesRequestWindows.Skip(needResources.Count))
            spare.Deactivate();
    }

    private void HidePrice()
    {
        // Falls before the fade ends, so presses during the fade pay nothing, and a new price can
        // appear without waiting for it.
        _isPriceShown = false;
        _resourceFader.DisappearWithDeactivation();
    }

    private void Pay(RequestWindowController window)
    {
        if (!_isPriceShown)
            return;

        var icons = GameConfig.Instance.UI.Resources;
        // Data is set by Init when the window is filled, which has to come before any press.
        onPayment?.Invoke(window.Data!, window.Transform.Position);
        // Waits as long as a burst and a leg of IconMotions take together: 0.3 s and 0.5 s give
        // 0.8 s. The extra delays of later icons in a group are not counted.
        World.Tweens.Call(icons.RoundSpawnRadiusDuration + icons.RoundSpawnMotionDuration, window.UpdateTween).On(window);
    }

    private void ShowStart(StartBuildingUI.OnShowUI start)
    {
        onStartBuilding = start.OnStartBuilding;
        startBuildingContent.Object.SetActive(true);
    }

    private void ShowTimer(TimerBuildingUI.OnShowUI timer)
    {
        onSkipBuilding = timer.OnSkipBuilding;
        ShowProgress(timer.ShelterLevel, isFinished: false);
    }

    private void ShowClaim(ClaimUI.OnShowUI claim)
    {
        onClaim = claim.OnClaim;
        ShowProgress(claim.ShelterLevel, isFinished: true);
        // A finished build has nothing to skip, but the timer phase may have left the skip buttons
        // on.
        HideSkips();
    }

    /// <summary>
    /// Swaps the button for the mark and leaves the progress panel itself on, so the finished build
    /// stays visible.
    /// </summary>
    private void HideClaim()
    {
        claimButton.Deactivate();
        _readyMark.SetActive(true);
    }

    /// <summary>
    /// Shared by timer and claim: either the bar or the claim button is on, never both. The ready
    /// mark goes off in both cases and comes back only through HideClaim.
    /// </summary>
    private void ShowProgress(ShelterLevelData level, bool isFinished)
    {
        _buildingIcon.Sprite = level.Icon;
        progressContent.Object.SetActive(true);
        progressBar.Object.SetActive(!isFinished);
        claimButton.Object.SetActive(isFinished);
        _readyMark.SetActive(false);
    }

    private void ShowSkips(Timer timer)
    {
        _advButton.Activate();
        _advButton.Initialize(timer.TimeLeft, isFreeProhibited: false);
        _gemButton.ActivateAndInitialize(timer);
    }

    private void HideSkips()
    {
        _advButton.Deactivate();
        _gemButton.Deactivate();
    }

    private void InitializeTimer(Timer timer)
    {
        progressBar.ReversedInit(timer.TimeLeft, (int)timer.TimeTarget.TotalSeconds);
        // Fills the label at once instead of leaving it until the next update event.
        UpdateTimer(timer);
    }

    private void UpdateTimer(Timer timer)
    {
        // This button is given a plain number and not the timer, so each update has to pass the
        // new one.
        _advButton.Initialize(timer.TimeLeft, isFreeProhibited: false);
        progressBar.ReversedUpdateValues(timer.TimeLeft, (int)timer.TimeTarget.TotalSeconds);

        // Several updates may fall within one second; the text is formatted only when the number
        // changes. Values of 59, 59 and 58 write it twice.
        if (timer.TimeLeft == _shownSeconds)
            return;

        _shownSeconds = timer.TimeLeft;
        progressTimerText.Text = Converter.TimeToTextFormat(TimeSpan.FromSeconds(_shownSeconds));
    }
}
