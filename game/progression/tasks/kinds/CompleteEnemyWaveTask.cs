using Game.Events;

namespace Game.Entity;

/// <summary>Win a wave. The defend task takes the card during the fight; this one completes when it is shown again afterwards.</summary>
public sealed class CompleteEnemyWaveTask : BaseTask
{
    [Authored] private readonly WaveSequenceData _wave = null!;

    public WaveSequenceData Wave => _wave;

    protected override void Listen(Listeners listeners) => listeners.On<TaskEvents.Task.OnEnemyWaveComplete>(_ => LeaveTarget());

    protected override void OnTaskChecked() => EventHolder<TaskEvents.Progression.OnWaveCompleteCheck>.CallEvent(new(_wave, AddFound));
}
