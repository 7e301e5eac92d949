using Game.Events;

namespace Game.Entity;

/// <summary>Holds the player on the start tile until he presses its button.</summary>
public sealed class FirstStartVaweTutorial : BaseTutorial
{
    [Authored] private readonly LocalizationTextSetter? _hint;

    public override void Complete()
    {
        base.Complete();
        EventHolder<TutorialEvents.OnStartWaveTutorialCompleted>.CallEvent(new());
    }

    protected override void Listen(Listeners listeners) => listeners
        .On<UIEvents.OnStartButtonActivate>(_ => !IsPlayerLocked, _ => OnStartButtonActivate())
        .On<UIEvents.OnStartButtonDeactivate>(_ => IsPlayerLocked, _ => OnStartButtonDeactivate())
        .On<UIEvents.OnStartButton>(_ => CallAchievedEvent());

    private void OnStartButtonActivate()
    {
        LockPlayer();
        EventHolder<TutorialEvents.OnStartWaveTutorial>.CallEvent(new());
        ShowHint(_hint);
    }

    /// <summary>
    /// The player has only grazed the tile, or was pushed off it. Without the button he would stand there for ever.
    /// </summary>
    private void OnStartButtonDeactivate()
    {
        ReleasePlayer();
        HideHint();
    }
}
