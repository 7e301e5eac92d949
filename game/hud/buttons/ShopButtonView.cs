/*
 * Keeps both shop buttons hidden until the task index passes a configured level, then shows them
 * for good. SetUp runs once the task save is loaded and, if the shop is still shut, waits for
 * index updates.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The ways into the shop. They open only once the player has come far enough in his tasks.</summary>
public sealed class ShopButtonView : InGameView
{
    [Authored, FillsItself] private readonly ShopReDirectButton _reDirectButton = null!;
    [Authored, FillsItself] private readonly ShopButton _shopButton = null!;

    private SoundHandler _soundHandler = null!;

    /// <summary>
    /// Strictly greater: with a setting of 3, index 3 keeps the shop shut and 4 opens it.
    /// </summary>
    private static bool IsShopOpen => TaskSaveHandler.AnalyticsTaskIndex > Vantrel.remoteConfig.ShopIconShowAfterLevel;

    [Inject]
    public void Construct(SoundHandler soundHandler) => _soundHandler = soundHandler;

    public override void OnInitializing()
    {
        if (TaskSaveHandler.IsInitialized)
            SetUp();
        else
            TaskSaveHandler.OnInitialized += SetUp;
    }

    public override void OnSubscribeEvents() => _shopButton.Subscribe(OnShopPress);

    public override void OnUnsubscribeEvents() => _shopButton.Unsubscribe(OnShopPress);

    /// <summary>
    /// The events belong to TaskSaveHandler, not to this view, and would go on calling it after its
    /// end.
    /// </summary>
    protected override void OnDestroy() => StopWaiting();

    private void SetUp()
    {
        // Clears earlier subscriptions, so a repeated SetUp does not listen twice.
        StopWaiting();
        SetButtons(IsShopOpen);

        // It goes on listening while the HUD is hidden: that is when most tasks end.
        if (!IsShopOpen)
            TaskSaveHandler.OnTaskIndexUpdate += OnTaskIndexUpdate;
    }

    private void OnTaskIndexUpdate()
    {
        if (!IsShopOpen)
            return;

        StopWaiting();
        SetButtons(true);
    }

    private void SetButtons(bool areShown)
    {
        _shopButton.Object.SetActive(areShown);
        _reDirectButton.Object.SetActive(areShown);
    }

    /// <summary>
    /// Removing a handler that was not added does nothing, so this can be called in any state.
    /// </summary>
    private void StopWaiting()
    {
        TaskSaveHandler.OnInitialized -= SetUp;
        TaskSaveHandler.OnTaskIndexUpdate -= OnTaskIndexUpdate;
    }

    private void OnShopPress()
    {
        EventHolder<UIEvents.Shop.OnEnterPress>.CallEvent(new());
        _soundHandler.PlayShopButton();
    }
}
