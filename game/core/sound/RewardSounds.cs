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

    protected override void OnEnable()
    {
        EventHolder<TaskEvents.Progression.OnComplete>.AddListener(OnTaskComplete);
        EventHolder<TurretEvents.OnBuildingProgressionTimer>.AddListener(OnBuildingProgressionTimer);
        EventHolder<TurretEvents.OnTurretBuilded>.AddListener(OnTurretBuilded);
        EventHolder<TurretEvents.OnTurretUpgraded>.AddListener(OnTurretUpgraded);
        EventHolder<TaskEvents.Task.OnShelterBuilded>.AddListener(OnShelterBuilded);
    }

    protected override void OnDisable()
    {
        EventHolder<TaskEvents.Progression.OnComplete>.RemoveListener(OnTaskComplete);
        EventHolder<TurretEvents.OnBuildingProgressionTimer>.RemoveListener(OnBuildingProgressionTimer);
        EventHolder<TurretEvents.OnTurretBuilded>.RemoveListener(OnTurretBuilded);
        EventHolder<TurretEvents.OnTurretUpgraded>.RemoveListener(OnTurretUpgraded);
        EventHolder<TaskEvents.Task.OnShelterBuilded>.RemoveListener(OnShelterBuilded);
    }

    private void OnTaskComplete(TaskEvents.Progression.OnComplete e) => Sing(_taskDone);

    private void OnBuildingProgressionTimer(TurretEvents.OnBuildingProgressionTimer e) => Sing(_begun);

    private void OnTurretBuilded(TurretEvents.OnTurretBuilded e) => Sing(_claimed);

    private void OnTurretUpgraded(TurretEvents.OnTurretUpgraded e) => Sing(_upgraded);

    private void OnShelterBuilded(TaskEvents.Task.OnShelterBuilded e) => Sing(_claimed);

    private void Sing(AudioClip clip)
    {
        _voice.Clip = clip;
        _voice.Play();
    }
}
