/*
 * Puts the sprite that the model announces into the panel's image, for as long as it is
 * subscribed.
 */
namespace Game.UI;

public sealed class IconLootablePanelView : LootablePanelView
{
    [Authored, FillsItself] private readonly Image _icon = null!;

    public override void OnSubscribeEvents() => Model.OnIconSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnIconSet -= Show;

    private void Show(Sprite icon) => _icon.Sprite = icon;
}
