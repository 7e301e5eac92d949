/*
 * Passes presses of the rescue button on as OnPress, and listens to the button only while the
 * canvas is enabled.
 */
namespace Game.UI;

/// <summary>The button that offers to leave the level.</summary>
public sealed class LeaveNPCCanvas : Switchable
{
    [Authored, FillsItself] private readonly RescueButton _rescueButton = null!;

    public event Action? OnPress;

    protected override void OnEnable() => _rescueButton.Subscribe(Press);

    protected override void OnDisable() => _rescueButton.Unsubscribe(Press);

    private void Press() => OnPress?.Invoke();
}
