namespace Game.UI;

/// <summary>Shows which kind of turret is being built.</summary>
public sealed class IconBuildingProgressView : BuildingProgressView
{
    [Authored] private readonly Image _icon = null!;

    public override void OnSubscribeEvents() => Model.OnIconSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnIconSet -= Show;

    private void Show(Sprite icon) => _icon.Sprite = icon;
}
