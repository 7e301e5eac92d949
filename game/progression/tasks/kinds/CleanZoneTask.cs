using Game.Events;

namespace Game.Entity;

/// <summary>Break the lootables of a <see cref="CleanableZone"/>.</summary>
public sealed class CleanZoneTask : BaseTask
{
    protected override void Listen(Listeners listeners) =>
        listeners.On<TaskEvents.Task.OnLootableCleaned>(e => e.ID == Subject, _ => OnLootableCleaned());

    protected override void OnTaskChecked()
    {
        var request = new TaskEvents.Task.OnLootalbeCleaningRequest(Subject);
        EventHolder<TaskEvents.Task.OnLootalbeCleaningRequest>.CallEvent(request);
        AddFound(request.ProgressValue);
    }

    private void OnLootableCleaned()
    {
        AddProgress(1);

        // The arrows may have led to the one that has just been broken.
        PointWayIfForced();
    }
}
