namespace Game.UI;

/// <summary>Names the task, or says that there are no more.</summary>
public sealed class DescriptionTaskPanelView : TaskPanelView
{
    [Authored] private readonly Label _desciption = null!;
    [Authored] private readonly Label _coomingSoonText = null!;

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
        Switch(isComingSoon: false);
        description.SetupText(_desciption);
    }

    private void OnComingSoonMode() => Switch(isComingSoon: true);

    private void Switch(bool isComingSoon)
    {
        _desciption.Object.SetActive(!isComingSoon);
        _coomingSoonText.Object.SetActive(isComingSoon);
    }
}
