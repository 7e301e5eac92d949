using Game.Components;
using Game.Events;

namespace Game.UI;

/// <summary>A button on the screen that follows a place of the world while the player stands there. Author it active.</summary>
public abstract class RaidPointCanvas : Component
{
    [Authored] private readonly CanvasGroup content = null!;
    [Authored, FillsItself] private readonly GeneralButton loadButton = null!;

    [Inject] private readonly RoomBelowHud _room = null!;

    private Listeners _listeners = null!;
    private Transform? uiWorldAnchor;
    private Action? _onClicked;

    /// <summary>Names the events that show and hide it. They are heard for life.</summary>
    protected abstract Listeners Listen(Listeners listeners);

    protected virtual void Show(Transform anchor, Action onClicked)
    {
        (uiWorldAnchor, _onClicked) = (anchor, onClicked);
        SetShown(true);
    }

    protected void Hide()
    {
        (uiWorldAnchor, _onClicked) = (null, null);
        SetShown(false);
    }

    protected override void OnCreate()
    {
        _listeners = Listen(new Listeners());
        _listeners.Add();
        loadButton.Subscribe(OnPress);
        Hide();
    }

    protected override void OnAfterFrame()
    {
        if (uiWorldAnchor.IsAlive())
            _room.Place((UiRect)content.Transform, uiWorldAnchor.Position, (UiRect)Transform);
    }

    protected override void OnDestroy()
    {
        _listeners.Remove();
        loadButton.Unsubscribe(OnPress);
    }

    private void OnPress() => _onClicked?.Invoke();

    private void SetShown(bool isShown)
    {
        content.Object.SetActive(isShown);
        Object.SetActive(isShown);
    }
}
