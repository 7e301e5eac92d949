/*
 * Shows and hides the trader's window on bus events; the exit button's event hides it just as the
 * trader's own does. Canvas and offers content are switched together through SetShown.
 */
using Game.Events;

namespace Game.UI;

/// <summary>The trader's window. It lists none of the offers that it is sent: it shows only what its template holds.</summary>
public sealed class TraiderUIController : BaseController<TraiderUIModel, TraiderUIView>
{
    [Authored] private readonly Canvas _canvas = null!;
    [Authored] private readonly CanvasGroup _offersScreenContent = null!;

    private Listeners _listeners = null!;

    public void Show() => SetShown(true);

    public void Hide() => SetShown(false);

    protected override void OnControllerAwake()
    {
        _listeners = new Listeners()
            .On<UIEvents.Traider.OnShowUI>(_ => Show())
            .On<UIEvents.Traider.OnHideUI>(_ => Hide())
            .On<UIEvents.Traider.OnExitPress>(_ => Hide());

        // Listens from awake until destruction, not just while enabled, so that disabling the
        // controller doesn't cut it off from the event that shows the window.
        _listeners.Add();
        Hide();
    }

    protected override void OnControllerDestroy() => _listeners.Remove();

    private void SetShown(bool isShown)
    {
        _canvas.Object.SetActive(isShown);
        _offersScreenContent.Object.SetActive(isShown);
    }
}

public sealed class TraiderUIModel : BaseModel;

public abstract class TraiderUIView : Initiable<TraiderUIModel>;
