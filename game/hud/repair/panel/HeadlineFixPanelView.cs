/*
 * Hands the panel's label to each headline that the model announces; the headline's own setter
 * then writes the text.
 */
namespace Game.UI;

public sealed class HeadlineFixPanelView : FixPanelView
{
    [Authored] private readonly Label _headline = null!;

    public override void OnSubscribeEvents() => Model.OnHeadlineSet += Write;

    public override void OnUnsubscribeEvents() => Model.OnHeadlineSet -= Write;

    private void Write(LocalizationTextSetter headline) => headline.SetupText(_headline);
}
