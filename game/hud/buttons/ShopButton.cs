namespace Game.UI;

/// <summary>The HUD's shop button. A mark floats over it until the shop has been opened once.</summary>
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
