using Game.Events;

namespace Game.Entity;

/// <summary>Waits until a lootable is broken whose <see cref="ConcreteLootableDestructSedner"/> has a certain id.</summary>
public sealed class DestroyObjectTutorial : BaseTutorial
{
    [Authored] private readonly TaskID ID = null!;
    [Authored] private readonly LocalizationTextSetter? _hint;

    public override void Start()
    {
        base.Start();
        ShowHint(_hint);
        EventHolder<TaskEvents.OnTutorialArrow>.CallEvent(new(ID));
    }

    protected override void Listen(Listeners listeners) =>
        listeners.On<TaskEvents.Task.OnLootableDestroyed>(e => e.TaskID == ID, _ => CallAchievedEvent());
}
