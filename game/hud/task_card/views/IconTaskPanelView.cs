/*
 * Puts the sprite that arrives with OnIconSet on the card's image while the view is subscribed.
 */
namespace Game.UI;

/// <summary>Shows the task's picture.</summary>
public sealed class IconTaskPanelView : TaskPanelView
{
    [Authored] private readonly Image _icon = null!;

    public override void OnSubscribeEvents() => Model.OnIconSet += OnIconSet;

    public override void OnUnsubscribeEvents() => Model.OnIconSet -= OnIconSet;

    private void OnIconSet(Sprite icon) => _icon.Sprite = icon;
}
