/*
 * Moves one text setter between two labels: OnDescriptionSet stores it and shows it in the normal
 * label, and OnComingSoonMode shows the same one in the other. The description must therefore
 * arrive first.
 */
namespace Game.UI;

/// <summary>Names the task. The last one of a list has no bar, and its words get a larger label.</summary>
public sealed class DescriptionTaskPanelView : TaskPanelView
{
    [Authored] private readonly Label _desciption = null!;
    [Authored] private readonly Label _coomingSoonText = null!;

    private LocalizationTextSetter? _text;

    public override void OnSubscribeEvents()
    {
        Model.OnDescriptionSet += OnDescriptionSet;
        Model.OnComingSoonMode += OnComingSoonMode;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnDescriptionSet -= OnDescriptionSet;
        Model.OnComingSoonMode -= OnComingSoonMode;
    }

    private void OnDescriptionSet(LocalizationTextSetter description)
    {
        // The old setter is unbound here, as this view no longer refers to it after the
        // assignment.
        _text?.Unbind();
        _text = description;
        ShowIn(_desciption);
    }

    private void OnComingSoonMode() => ShowIn(_coomingSoonText);

    private void ShowIn(Label label)
    {
        _desciption.Object.SetActive(label == _desciption);
        _coomingSoonText.Object.SetActive(label == _coomingSoonText);
        // Null until the first description; the labels then still switch, but no text is set.
        _text?.SetupText(label);
    }
}
