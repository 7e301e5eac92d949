using Game.UI;

namespace Game.Components;

/// <summary>Looks ready or not; it can be pressed either way.</summary>
public sealed class InteractableButton : BaseButton
{
    [Authored, FillsItself] private readonly Image _background = null!;
    [Authored] private readonly ImageLook _interactable = null!;
    [Authored] private readonly ImageLook _nonInteractable = null!;

    public void SetAsInteractable() => _interactable.ApplyTo(_background);

    public void SetAsNonInteractable() => _nonInteractable.ApplyTo(_background);
}
