namespace Game.UI;

/// <summary>Shows the check mark while the resource is paid in full.</summary>
public sealed class ToggleRequestWindowView : StateRequestWindowView
{
    [Authored, FillsItself] private readonly FixToggle _toggle = null!;

    protected override void OnAvailable() => _toggle.Deactivate();

    protected override void OnUnavailable() => _toggle.Deactivate();

    protected override void OnCompleted() => _toggle.Activate();
}
