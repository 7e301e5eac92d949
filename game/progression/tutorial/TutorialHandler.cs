using Game.Events;

namespace Game.Core;

/// <summary>Runs one group of the tutorial at a time, step by step, and saves how far it has come.</summary>
public sealed class TutorialHandler : Component
{
    [Authored] private readonly TutorialContainer _tutorialContainer = null!;

    /// <summary>A new game starts the welcome group, and a group that was left at its first step starts again.</summary>
    [Authored] private readonly bool _isAutoInitialize;

    private Listeners _listeners = null!;
    private TutorialGroup _currentGroup;
    private int _tutorialsIndex;
    private Routine? _delayedStart;

    /// <summary>The step that runs, or waits for its start.</summary>
    public BaseTutorial? CurrentStep { get; private set; }

    public bool IsStartWaveBlocked => CurrentStep is { IsStartWaveBlock: true };

    protected override void OnCreate() => _listeners = new Listeners()
        .On<LevelEvents.OnLevelStart>(_ => Initialize())
        .On<TutorialEvents.OnTutorialSet>(e => StartTutorial(e.TutorialType))
        .On<TutorialEvents.OnTutorialAchieved>(_ => OnAchieved());

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable()
    {
        _listeners.Remove();
        CompleteStep();
    }

    private void Initialize()
    {
        if (!_isAutoInitialize || TutorialSaveHandler.IsInitialized)
            return;

        // A recorded welcome that no step can complete would reset the game at every start.
        if (TutorialSaveHandler.GetCurrentTutorial.TutorialType == TutorialType.None && _tutorialContainer.TryGetTutorialGroup(TutorialType.Welcome, out _))
            TutorialSaveHandler.SetTutorial(new TutorialData(TutorialType.Welcome));

        StartTutorial(TutorialSaveHandler.GetCurrentTutorial.TutorialType);
    }

    private void StartTutorial(TutorialType type)
    {
        CompleteStep();

        if (_tutorialContainer.TryGetTutorialGroup(type, out _currentGroup))
            StartStep(0);
    }

    private void OnAchieved()
    {
        if (CurrentStep is null)
            return;

        CompleteStep();

        if (_tutorialsIndex + 1 >= _currentGroup.Tutorials.Count)
        {
            TutorialSaveHandler.TutorialGroupCompleted();
            return;
        }

        TutorialSaveHandler.TutorialStepAchieved();
        StartStep(_tutorialsIndex + 1);
    }

    private void StartStep(int index)
    {
        var (step, isDelayed, delay) = _currentGroup.Tutorials[index];
        (_tutorialsIndex, CurrentStep) = (index, step);
        step.PreStart();

        if (isDelayed && index > 0)
            _delayedStart = Run(StartLater(step, delay));
        else
            step.Start();
    }

    private static IEnumerator<Wait> StartLater(BaseTutorial step, float delay)
    {
        yield return Wait.Seconds(delay);
        step.Start();
    }

    private void CompleteStep()
    {
        var step = CurrentStep;
        CurrentStep = null;
        Stop(_delayedStart);
        step?.Complete();
    }
}
