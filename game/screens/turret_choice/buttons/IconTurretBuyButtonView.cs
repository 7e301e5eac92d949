/*
 * Fills the descriptive part of a card when the model announces an icon. Only the picture comes
 * with the event; colour, title and summary are read from Model.Data, so the data has to be set
 * before the event is raised, as the card's controller does.
 */
namespace Game.UI;

/// <summary>Says which kind this is: its picture on its own colour, its name, and what it does.</summary>
public sealed class IconTurretBuyButtonView : TurretBuyButtonView
{
    [Authored] private readonly Image _turretIcon = null!;
    [Authored] private readonly Image _backdrop = null!;
    [Authored] private readonly Label _title = null!;
    [Authored] private readonly Label _summary = null!;

    private readonly LocalizationTextSetter _titleText = new();
    private readonly LocalizationTextSetter _summaryText = new();

    public override void OnSubscribeEvents() => Model.OnTurretIconSet += Show;

    public override void OnUnsubscribeEvents() => Model.OnTurretIconSet -= Show;

    private void Show(Sprite icon)
    {
        _turretIcon.Sprite = icon;
        _backdrop.Color = Model.Data.Color;
        (_titleText.LocalizationObject, _summaryText.LocalizationObject) = (Model.Data.Title, Model.Data.Summary);
        // Each setter needs its localization object, assigned just above, before it fills its
        // label.
        _titleText.SetupText(_title);
        _summaryText.SetupText(_summary);
    }
}
