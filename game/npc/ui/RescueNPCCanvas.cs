/*
 * Switches one object between two looks, the help bubble and the rescue button, and passes presses
 * on as OnPress. Activate shows the canvas with neither look; the caller then picks one, and
 * Deactivate hides everything.
 */
namespace Game.UI;

public sealed class RescueButton : BaseButton;

/// <summary>Hangs over a person in need: a call for help from afar, and the button with his portrait from close by.</summary>
public sealed class RescueNPCCanvas : Component
{
    [Authored, FillsItself] private readonly RescueButton _rescueButton = null!;
    [Authored] private readonly Image _icon = null!;
    [Authored] private readonly SceneObject _rescue = null!;
    [Authored] private readonly SceneObject _helpBubble = null!;

    public event Action? OnPress;

    public void Activate()
    {
        // Both are hidden before the object is shown, so the look from its last use doesn't
        // reappear.
        _rescue.SetActive(false);
        _helpBubble.SetActive(false);
        Object.SetActive(true);
    }

    /// <summary>
    /// Doesn't switch the canvas itself on; that takes Activate.
    /// </summary>
    public void ActivateHelpBubble()
    {
        _rescue.SetActive(false);
        _helpBubble.SetActive(true);
    }

    public void ActivateRescueOption(Sprite icon)
    {
        _icon.Sprite = icon;
        _rescue.SetActive(true);
        _helpBubble.SetActive(false);
    }

    public void Deactivate() => Object.SetActive(false);

    protected override void OnEnable() => _rescueButton.Subscribe(Press);

    protected override void OnDisable() => _rescueButton.Unsubscribe(Press);

    private void Press() => OnPress?.Invoke();
}
