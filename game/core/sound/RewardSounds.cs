using Game.Events;

namespace Game.Core;

/// <summary>Sings when the player reaches something: a task is done, a building begun, claimed or improved.</summary>
public sealed class RewardSounds : Component
{
    [Authored] private readonly AudioSource _voice = null!;
    [Authored] private readonly AudioClip _taskDone = null!;
    [Authored] private readonly AudioClip _begun = null!;
    [Authored] private readonly AudioClip _claimed = null!;
    [Authored] private readonly AudioClip _upgraded = null!;

    private Listeners _listeners = null!;

    protected override void OnCreate() => _listeners = new Listeners()
        .On<TaskEvents.Progression.OnComplete>(_ => Sing(_taskDone))
        .On<TurretEvents.OnBuildingProgressionTimer>(_ => Sing(_begun))
        .On<TurretEvents.OnTurretBuilded>(_ => Sing(_claimed))
        .On<TurretEvents.OnTurretUpgraded>(_ => Sing(_upgraded))
        .On<NPCEvents.OnUpgrade>(_ => Sing(_upgraded))
        .On<TaskEvents.Task.OnShelterBuilded>(_ => Sing(_claimed));

    protected override void OnEnable() => _listeners.Add();

    protected override void OnDisable() => _listeners.Remove();

    private void Sing(AudioClip clip)
    {
        _voice.Clip = clip;
        _voice.Play();
    }
}
