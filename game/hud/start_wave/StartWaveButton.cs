namespace Game.UI;

/// <summary>The button that starts a wave. It is locked until the character has the power that the wave asks for.</summary>
public sealed class StartWaveButton : BaseButton
{
    [Authored, FillsItself] private readonly Image _buttonIcon = null!;
    [Authored] private readonly Label _startWaveText = null!;
    [Authored] private readonly SceneObject _lock = null!;
    [Authored] private readonly Color _startWaveActivate;
    [Authored] private readonly Color _startWaveDeactivate;

    /// <summary>Puts on the colours of another box.</summary>
    public void SetButtonBackground(Image background) =>
        (_buttonIcon.Color, _buttonIcon.LipColor, _buttonIcon.Highlight) = (background.Color, background.LipColor, background.Highlight);

    public void SetInteractableStatus(bool isInteractable)
    {
        clickReceiver.Interactable = isInteractable;
        _startWaveText.Color = isInteractable ? _startWaveActivate : _startWaveDeactivate;
        _lock.SetActive(!isInteractable);
    }
}
