/*
 * Clicks drive a switch with two states: one handler brings in the panel and the closing button
 * while the opening button leaves, and the other handler does the reverse.
 */
using Game.UI;

namespace Dev;

/// <summary>Two buttons that show and hide a panel, and each other, with their authored animations.</summary>
public sealed class DemoUI : Component
{
    [Authored] private readonly Button enableButton = null!;
    [Authored] private readonly Button disableButton = null!;
    [Authored] private readonly CanvasGroup content = null!;

    protected override void OnCreate()
    {
        // The closed state is set without animation, whatever was active in the authored scene.
        content.Object.SetActive(false);
        enableButton.Object.SetActive(true);
        disableButton.Object.SetActive(false);
        enableButton.Clicked += Show;
        disableButton.Clicked += Hide;
    }

    protected override void OnDestroy()
    {
        // These are the same methods that were subscribed on creation, so no handler outlives the
        // component.
        enableButton.Clicked -= Show;
        disableButton.Clicked -= Hide;
    }

    private void Show()
    {
        content.SetActiveWithAnimation();
        disableButton.SetActiveWithAnimation();
        enableButton.SetInactiveWithAnimation();
    }

    private void Hide()
    {
        content.SetInactiveWithAnimation();
        disableButton.SetInactiveWithAnimation();
        enableButton.SetActiveWithAnimation();
    }
}
