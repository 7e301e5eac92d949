/*
 * Turns presses of two buttons into OnConfirm and OnRefuse. It neither closes itself nor leaves
 * the level, so that is up to the subscribers.
 */
using Game.Components;

namespace Game.UI;

/// <summary>Asks whether the player really wants to leave the level for good.</summary>
public sealed class LeaveVerificationCanvas : Switchable
{
    [Authored] private readonly GeneralButton _submitButton = null!;
    [Authored] private readonly GeneralButton _cancelButton = null!;

    public event Action? OnConfirm;

    public event Action? OnRefuse;

    protected override void OnEnable()
    {
        _submitButton.Subscribe(Confirm);
        _cancelButton.Subscribe(Refuse);
    }

    /// <summary>
    /// Mirrors OnEnable, so that showing the canvas again doesn't make one press count twice.
    /// </summary>
    protected override void OnDisable()
    {
        _submitButton.Unsubscribe(Confirm);
        _cancelButton.Unsubscribe(Refuse);
    }

    private void Confirm() => OnConfirm?.Invoke();

    private void Refuse() => OnRefuse?.Invoke();
}
