namespace Game;

/// <summary>Remembers which tutorial is shown, and how far.</summary>
public static class TutorialSaveHandler
{
    private static ISaveLoadSystem _saveLoadSystem = NoSaveStore.Instance;

    public static TutorialData GetCurrentTutorial => _saveLoadSystem.Data.Tutorial;

    public static bool IsInitialized => GetCurrentTutorial is { IsCompleted: true } or { StepIndex: > 0 };

    /// <summary>The welcome tutorial is not done yet. Quitting meanwhile begins a new game.</summary>
    public static bool IsWelcomeTutorial => GetCurrentTutorial is { TutorialType: TutorialType.Welcome, IsCompleted: false };

    public static void Init(ISaveLoadSystem loadSystem) => _saveLoadSystem = loadSystem;

    public static void SetTutorial(TutorialData tutorialData)
    {
        _saveLoadSystem.Data.Tutorial = tutorialData;
        _saveLoadSystem.Save();
    }

    public static void TutorialStepAchieved()
    {
        GetCurrentTutorial.NextStep();
        _saveLoadSystem.Save();
    }

    public static void TutorialGroupCompleted()
    {
        GetCurrentTutorial.SetAsComplited();
        _saveLoadSystem.Save();
    }
}
