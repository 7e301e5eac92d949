using Game.Events;

namespace Game.Entity;

/// <summary>A stick on the HUD shows how to walk, until the first drag.</summary>
public sealed class MotionTutorial : BaseTutorial
{
    public override void Start()
    {
        EventHolder<TutorialEvents.OnMotionTutorialStart>.CallEvent(new());
        base.Start();
    }

    public override void Complete()
    {
        base.Complete();
        EventHolder<TutorialEvents.OnMotionTutorialComplete>.CallEvent(new());
    }

    protected override void Listen(Listeners listeners) => listeners.On<InputEvents.OnDrag>(_ => CallAchievedEvent());
}
