using Game.Events;

namespace Game.Entity;

/// <summary>Counts the fallen enemies of the wave that is attacking.</summary>
public sealed class DefendBaseTask : BaseTask
{
    public void SetTaskTarget(int target) => TaskProgressTarget = target;

    protected override void Listen(Listeners listeners) => listeners.On<WaveEvents.OnWaveProgressUpdate>(_ => AddProgress(1));
}
