/*
 * Puts the picture that arrives with the model's icon event into the panel's image.
 */
namespace Game.UI;

/// <summary>Shows the turret's picture.</summary>
public sealed class IconTurretUpgradeView : TurretUpgradeView
{
    [Authored] private readonly Image _icon = null!;

    public override void OnSubscribeEvents() => Model.OnIconSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnIconSet -= Show;

    private void Show(Sprite icon) => _icon.Sprite = icon;
}
