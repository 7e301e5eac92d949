/*
 * Ties a PanelAppearance to the view's life: it is built at initializing, which must come before
 * subscribing, then starts on subscribing and stops on unsubscribing.
 */
namespace Game.UI;

/// <summary>Fades the lose screen in, and lets its window grow.</summary>
public sealed class AppearanceLoseView : LoseView
{
    [Authored, FillsItself] private readonly CanvasGroup _screen = null!;
    [Authored] private readonly UiRect _window = null!;

    private PanelAppearance _appearance = null!;

    public override void OnInitializing() => _appearance = new PanelAppearance(_screen, _window);

    public override void OnSubscribeEvents() => _appearance.Appear();

    public override void OnUnsubscribeEvents() => _appearance.Stop();
}
