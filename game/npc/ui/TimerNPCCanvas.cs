using Game.Components;

namespace Game.UI;

public enum NPCTimer { Recovery, Upgrade }

/// <summary>Hangs over a companion who recovers or trains: the countdown with its skip buttons, and then the claim button.</summary>
public sealed class TimerNPCCanvas : Component
{
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly Label _timerHeadline = null!;
    [Authored] private readonly GeneralButton _claimButton = null!;
    [Authored, FillsItself] private readonly TimerProgressBar _timerProgress = null!;
    [Authored, FillsItself] private readonly GemButton _gemButton = null!;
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
        _timerProgress.TimerInitialize(timer);
        (npcTimer == NPCTimer.Upgrade ? _upgradeTimerHeadline : _recoveryTimerHeadline).SetupText(_timerHeadline);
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
        _isAdvButtonBlocked = true;
    }

    public void ActivateAdvButtons(Timer timer)
    {
        if (_isAdvButtonBlocked)
            return;

        AdvButton.Activate();

        // A hidden button has kept its old look.
        AdvButton.Initialize(timer.TimeLeft, isFreeProhibited: false);
        _gemButton.ActivateAndInitialize(timer);
    }

    public void DeactivateAdvButtons()
    {
        if (_isAdvButtonBlocked)
            return;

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

    private void SetMode(bool isClaimable)
    {
        _timerParent.SetActive(!isClaimable);
        _claimParent.SetActive(isClaimable);
    }

    private void AdvPress() => OnAdvPress?.Invoke();

    private void ClaimPress() => OnClaimPress?.Invoke();
}
