using Game.Events;

namespace Game.Entity;

/// <summary>Let the pilot out of the wardrobe, which starts to shake when this task starts.</summary>
public sealed class SohaWardrobeRescueTask : BaseTask
{
    public override void Start()
    {
        EventHolder<NPCEvents.Soha.OnActivate>.CallEvent(new());
        base.Start();
    }

    protected override void Listen(Listeners listeners) => listeners.On<NPCEvents.Soha.OnRescue>(_ => AddProgress(1));
}
