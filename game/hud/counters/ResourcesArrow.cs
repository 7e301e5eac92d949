namespace Game.UI;

/// <summary>Opens the row of resources to its full length, and closes it.</summary>
public sealed class ResourcesArrow : Switchable
{
    private static readonly Vector3 Open = new(0, 0, 180);

    [Authored, FillsItself] private readonly BaseButton _clickReceiver = null!;

    /// <summary>Points to what a press does. The button itself keeps its light from above.</summary>
    [Authored] private readonly Transform _sign = null!;

    private bool _isShowMode;

    public event Action? OnShowAll;

    public event Action? OnHide;

    public void ShowMode() => Turn(isOpen: true);

    public void HideMode() => Turn(isOpen: false);

    protected override void OnEnable() => _clickReceiver.Subscribe(OnClick);

    protected override void OnDisable() => _clickReceiver.Unsubscribe(OnClick);

    private void OnClick()
    {
        if (_isShowMode)
        {
            OnHide?.Invoke();
            HideMode();
        }
        else
        {
            OnShowAll?.Invoke();
            ShowMode();
        }
    }

    private void Turn(bool isOpen)
    {
        _isShowMode = isOpen;
        _sign.LocalAngles = isOpen ? Open : Vector3.Zero;
    }
}
