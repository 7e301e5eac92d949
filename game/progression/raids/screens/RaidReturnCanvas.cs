using Game.Components;

namespace Game.UI;

/// <summary>Shows the result of a raid, and asks whether to go home. The player may leave with goals unmet.</summary>
public sealed class RaidReturnCanvas : Switchable
{
    [Authored, FillsItself] private readonly List<ProgressResourceCounter> _counters = [];
    [Authored] private readonly GeneralButton _submit = null!, _cancel = null!;
    [Authored] private readonly Label _completeText = null!;
    [Authored] private readonly LocalizationTextSetter _completeWords = null!, _incompleteWords = null!;
    [Authored] private readonly Color _completeColor, _incompleteColor;
    [Authored] private readonly Image _submitButtonImage = null!;
    [Authored] private readonly ImageLook _completeSprite = null!, _incompleteSprite = null!;

    /// <summary>The layout with goals, and the one without.</summary>
    [Authored] private readonly UiRect _fullCompleteVar = null!, _shortCompleteVar = null!;

    [Inject] private readonly RaidProgressHandler _raidProgressHandler = null!;
    [Inject] private readonly RaidController _raidController = null!;

    private Action? _onSubmit;

    public void InitializeWithoutPeople() => Initialize(peopleToAdd: default, _raidProgressHandler.UnloadCurrentRaid);

    /// <param name="peopleToAdd">The rescued, who count towards the goals although they aren't in the wallet yet.</param>
    public void InitializeWithPeople(ResourceCapacity peopleToAdd, Action onSubmit) => Initialize(peopleToAdd, onSubmit);

    protected override void OnEnable()
    {
        _submit.Subscribe(OnSubmit);
        _cancel.Subscribe(Deactivate);
    }

    protected override void OnDisable()
    {
        _submit.Unsubscribe(OnSubmit);
        _cancel.Unsubscribe(Deactivate);
    }

    private void Initialize(ResourceCapacity peopleToAdd, Action onSubmit)
    {
        _onSubmit = onSubmit;
        Activate();

        var hasGoals = _raidController.NeedResources is not null;
        _fullCompleteVar.Object.SetActive(hasGoals);
        _shortCompleteVar.Object.SetActive(!hasGoals);

        var goals = _raidController.GetResult(peopleToAdd);
        _counters.Show(goals);

        // Nobody has to stay for what the place has run out of.
        ShowStatus(goals.TrueForAll(static goal => goal.IsMet || !goal.IsAbout));
    }

    private void ShowStatus(bool isComplete)
    {
        (isComplete ? _completeWords : _incompleteWords).SetupText(_completeText);
        _completeText.Color = isComplete ? _completeColor : _incompleteColor;
        (isComplete ? _completeSprite : _incompleteSprite).ApplyTo(_submitButtonImage);
    }

    private void OnSubmit()
    {
        Deactivate();
        _onSubmit?.Invoke();
    }
}
