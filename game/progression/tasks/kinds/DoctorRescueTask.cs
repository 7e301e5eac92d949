/*
 * Progress comes from the release event, or from a check if the doctor is already free.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Free the doctor.</summary>
public sealed class DoctorRescueTask : BaseTask
{
    protected override void Listen(Listeners listeners) => listeners.On<NPCEvents.Doctor.Release>(_ => AddProgress(1));

    protected override void OnTaskChecked()
    {
        var check = new NPCEvents.Doctor.ReleaseCheck();
        EventHolder<NPCEvents.Doctor.ReleaseCheck>.CallEvent(check);
        // Read only after the call, because listeners answer through this object.
        AddFound(check.IsReleased);
    }
}
