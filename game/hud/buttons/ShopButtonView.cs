using Game.Events;

namespace Game.UI;

/// <summary>The ways into the shop. They open only once the player has come far enough in his tasks.</summary>
public sealed class ShopButtonView : InGameView
{
    [Authored, FillsItself] private readonly ShopReDirectButton _reDirectButton = null!;
    [Authored, FillsItself] private readonly ShopButton _shopButton = null!;

    private SoundHandler _soundHandler = null!;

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

    protected override void OnDestroy() => StopWaiting();

    private void SetUp()
    {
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

/// <summary>A mark floats over it until the player has looked inside.</summary>
public sealed class ShopButton : BaseButton
{
    [Authored, FillsItself] private readonly FlowingParent _notifySign = null!;

    protected override void OnEnable() => Subscribe(HideSign);

    protected override void OnDisable()
    {
        base.OnDisable();
        Unsubscribe(HideSign);
    }

    private void HideSign() => _notifySign.Object.SetActive(false);
}

/// <summary>Leads straight to the gems.</summary>
public sealed class ShopReDirectButton : BaseButton
{
    protected override void OnEnable() => Subscribe(OpenGems);

    protected override void OnDisable()
    {
        base.OnDisable();
        Unsubscribe(OpenGems);
    }

    private static void OpenGems()
    {
        EventHolder<UIEvents.Shop.OnEnterPress>.CallEvent(new());
        EventHolder<UIEvents.Shop.OnGemsFocus>.CallEvent(new());
    }
}
