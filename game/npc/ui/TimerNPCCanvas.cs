using Game.Components;

namespace Game.UI;

public enum NPCTimer { Recovery, Upgrade }

/// <summary>
/// Follows a companion who recovers or trains. While the player is away it is only a small clock, which hides neither a fight
/// nor a neighbour's timer. Near him it is a panel with the skip buttons, and in the end with the claim button.
/// </summary>
public sealed class TimerNPCCanvas : Component
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _timerHeadline = null!;
    [Authored] private readonly GeneralButton _claimButton = null!;
    [Authored, FillsItself] private readonly List<TimerProgressBar> _timerProgress = [];
    [Authored, FillsItself] private readonly GemButton _gemButton = null!;
    [Authored] private readonly SceneObject _clock = null!;
    [Authored] private readonly SceneObject _panel = null!;

    /// <summary>On the clock. A recovery looks different from a wait, which would read as the time left to save him.</summary>
    [Authored] private readonly SceneObject _recoverySign = null!;
    [Authored] private readonly SceneObject _upgradeSign = null!;

    [Authored] private readonly SceneObject _timerParent = null!;
    [Authored] private readonly SceneObject _claimParent = null!;
    [Authored] private readonly LocalizationTextSetter _recoveryTimerHeadline = null!;
    [Authored] private readonly LocalizationTextSetter _upgradeTimerHeadline = null!;

    private bool _isAdvButtonBlocked;

    public event Action? OnAdvPress;

    public event Action? OnClaimPress;

    [Authored, FillsItself]
    public AdvertisementButton AdvButton { get; private set; } = null!;

    public void ActivateAndInitialize(Sprite icon, Timer timer, NPCTimer npcTimer, Transform anchor, bool isAdvShow)
    {
        Show(icon, anchor);
        SetProgressMode();
        _timerProgress.ForEach(bar => bar.TimerInitialize(timer));
        (npcTimer == NPCTimer.Upgrade ? _upgradeTimerHeadline : _recoveryTimerHeadline).SetupText(_timerHeadline);
        _recoverySign.SetActive(npcTimer == NPCTimer.Recovery);
        _upgradeSign.SetActive(npcTimer == NPCTimer.Upgrade);
        _isAdvButtonBlocked = false;

        if (isAdvShow)
            ActivateAdvButtons(timer);
        else
            DeactivateAdvButtons();
    }

    /// <summary>The skip buttons stay hidden from now on until the next timer.</summary>
    public void ActivateAndInitializeClaimMode(Sprite icon, Transform anchor)
    {
        Show(icon, anchor);
        DeactivateAdvButtons();
        SetClaimMode();
        ShowPanel(true);
        _isAdvButtonBlocked = true;
    }

    public void ActivateAdvButtons(Timer timer)
    {
        if (_isAdvButtonBlocked)
            return;

        ShowPanel(true);
        AdvButton.Activate();

        // A hidden button has kept its old look.
        AdvButton.Initialize(timer.TimeLeft, isFreeProhibited: false);
        _gemButton.ActivateAndInitialize(timer);
    }

    public void DeactivateAdvButtons()
    {
        if (_isAdvButtonBlocked)
            return;

        ShowPanel(false);
        AdvButton.Deactivate();
        _gemButton.Deactivate();
    }

    public void SetProgressMode() => SetMode(isClaimable: false);

    public void SetClaimMode() => SetMode(isClaimable: true);

    public void Deactivate() => Object.SetActive(false);

    protected override void OnEnable()
    {
        AdvButton.Subscribe(AdvPress);
        _claimButton.Subscribe(ClaimPress);
    }

    protected override void OnDisable()
    {
        AdvButton.Unsubscribe(AdvPress);
        _claimButton.Unsubscribe(ClaimPress);
    }

    private void Show(Sprite icon, Transform anchor)
    {
        Transform.Position = anchor.Position;
        _icon.Sprite = icon;
        Object.SetActive(true);
    }

    private void ShowPanel(bool isShown)
    {
        _panel.SetActive(isShown);
        _clock.SetActive(!isShown);
    }

    private void SetMode(bool isClaimable)
    {
        _timerParent.SetActive(!isClaimable);
        _claimParent.SetActive(isClaimable);
    }

    private void AdvPress() => OnAdvPress?.Invoke();

    private void ClaimPress() => OnClaimPress?.Invoke();
}
