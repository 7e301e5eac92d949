/*
 * Holds the progress of one tutorial: the step counter grows by one per call with no upper limit
 * here, and completion is a separate flag that no method clears.
 */
namespace SaveLoadSystem;

[Serializable]
public sealed class TutorialData
{
    private TutorialType _tutorialType;
    private bool _isCompleted;
    private int _stepIndex;

    public TutorialData() { }

    public TutorialData(TutorialType tutorialType) => _tutorialType = tutorialType;

    public TutorialType TutorialType => _tutorialType;

    public bool IsCompleted => _isCompleted;

    public int StepIndex => _stepIndex;

    public void NextStep() => _stepIndex++;

    public void SetAsComplited() => _isCompleted = true;
}
