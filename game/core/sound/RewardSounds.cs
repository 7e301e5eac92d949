using Game.Events;

namespace Game.Core;

/// <summary>Plays a jingle when a task is done or a building is begun, claimed or upgraded.</summary>
public sealed class RewardSounds : Component
{
    [Authored] private readonly AudioSource _voice = null!;

    /// <summary>A voice of its own, as what was just claimed is often what the task asked for.</summary>
    [Authored] private readonly AudioSource _taskVoice = null!;

    [Authored] private readonly AudioClip _taskDone = null!;
    [Authored] private readonly AudioClip _begun = null!;
    [Authored] private readonly AudioClip _claimed = null!;
    [Authored] private readonly AudioClip _upgraded = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<TaskEvents.Progression.OnComplete>(_ => Play(_taskVoice, _taskDone))
        .On<TurretEvents.OnBuildingProgressionTimer>(_ => Play(_voice, _begun))
        .On<TurretEvents.OnTurretBuilded>(_ => Play(_voice, _claimed))
        .On<TurretEvents.OnTurretUpgraded>(_ => Play(_voice, _upgraded))
        .On<NPCEvents.OnUpgrade>(_ => Play(_voice, _upgraded))
        .On<TaskEvents.Task.OnShelterBuilded>(_ => Play(_voice, _claimed));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private static void Play(AudioSource voice, AudioClip clip)
    {
        voice.Clip = clip;
        voice.Play();
    }
}
