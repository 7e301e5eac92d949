using Game.Events;

namespace Game.Entity;

/// <summary>Build a level of the shelter and claim it.</summary>
public sealed class BuildShelterTask : BaseTask
{
    [Authored] private readonly ShelterLevelData _shelterLevel = null!;

    protected override void Listen(Listeners listeners) =>
        listeners.On<TaskEvents.Task.OnShelterBuilded>(e => e.ShelterLevel == _shelterLevel, _ => AddProgress(1));

    protected override void OnTaskChecked() => EventHolder<TaskEvents.Progression.OnShelterBuildedCheck>.CallEvent(new(_shelterLevel, AddFound));
}
