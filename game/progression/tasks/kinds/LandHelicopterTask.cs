using Game.Events;

namespace Game.Entity;

/// <summary>Make the helicopter land.</summary>
public sealed class LandHelicopterTask : BaseTask
{
    protected override void Listen(Listeners listeners) => listeners.On<TaskEvents.Task.OnHelicopterLanded>(_ => AddProgress(1));

    protected override void OnTaskChecked() => EventHolder<TaskEvents.Progression.OnHelicopterLandCheck>.CallEvent(new(AddFound));
}
