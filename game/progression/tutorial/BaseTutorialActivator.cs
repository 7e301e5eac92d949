using Game.Events;

namespace Game.Entity;

/// <summary>Starts a group of the tutorial, in place of the one that runs.</summary>
public abstract class BaseTutorialActivator : Component
{
    [Authored] private readonly TutorialType _tutorialType;

    protected void ActivateTutorial()
    {
        // The welcome has to run to its end: its last step brings the task card.
        if (TutorialSaveHandler.IsWelcomeTutorial)
            return;

        TutorialSaveHandler.SetTutorial(new TutorialData(_tutorialType));
        EventHolder<TutorialEvents.OnTutorialSet>.CallEvent(new(_tutorialType));
    }
}
