/*
 * Puts the sprite that the model announces on the window's icon, in place of the previous
 * resource's sprite.
 */
namespace Game.UI;

public sealed class IconRequestWindowView : RequestWindowView
{
    [Authored] private readonly Image _resourceIcon = null!;

    public override void OnSubscribeEvents() => Model.OnIconSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnIconSet -= Show;

    private void Show(Sprite icon) => _resourceIcon.Sprite = icon;
}
