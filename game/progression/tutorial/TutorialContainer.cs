namespace Game.Entity;

/// <summary>All groups of the tutorial.</summary>
public sealed class TutorialContainer : Asset
{
    [Authored] private readonly List<TutorialGroup> _welcomeTutorials = [];

    /// <summary>False if there is no group of this type, or if it has no steps.</summary>
    public bool TryGetTutorialGroup(TutorialType tutorialType, out TutorialGroup tutorialGroup)
    {
        tutorialGroup = _welcomeTutorials.Find(group => group.TutorialType == tutorialType);
        return tutorialGroup.Tutorials is { Count: > 0 };
    }
}

/// <summary>Steps that follow each other.</summary>
public readonly record struct TutorialGroup(TutorialType TutorialType, List<TutorialSettings> Tutorials);

/// <param name="StartDelay">Seconds after the step before. The first step of a group never waits.</param>
public readonly record struct TutorialSettings(BaseTutorial Tutorial, bool IsTutorialStartDelayed = false, float StartDelay = 0);
