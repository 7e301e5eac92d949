using Game.Events;

namespace Game.Core;

/// <summary>Plays a jingle when a task is done or a building is begun, claimed or upgraded.</summary>
public sealed class RewardSounds : Component
{
    [Authored] private readonly AudioSource _voice = null!;
    [Authored] private readonly AudioClip _taskDone = null!;
    [Authored] private readonly AudioClip _begun = null!;
    [Authored] private readonly AudioClip _claimed = null!;
    [Authored] private readonly AudioClip _upgraded = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<TaskEvents.Progression.OnComplete>(_ => Play(_taskDone))
        .On<TurretEvents.OnBuildingProgressionTimer>(_ => Play(_begun))
        .On<TurretEvents.OnTurretBuilded>(_ => Play(_claimed))
        .On<TurretEvents.OnTurretUpgraded>(_ => Play(_upgraded))
        .On<NPCEvents.OnUpgrade>(_ => Play(_upgraded))
        .On<TaskEvents.Task.OnShelterBuilded>(_ => Play(_claimed));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private void Play(AudioClip clip)
    {
        _voice.Clip = clip;
        _voice.Play();
    }
}
