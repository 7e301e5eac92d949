using Game.Events;

namespace Game.Entity;

/// <summary>Waits for the next claim of a turret, unless that of its site stands already.</summary>
public sealed class TurretBuildingTutorial : BaseTutorial
{
    [Authored] private readonly TurretBuildData _turretData = null!;

    public override void Start()
    {
        base.Start();
        EventHolder<TaskEvents.Progression.OnTurretBuildCheck>.CallEvent(new(_turretData, OnBuildChecked));
    }

    protected override void Listen(Listeners listeners) => listeners.On<TaskEvents.Task.OnTurretClaimed>(_ => CallAchievedEvent());

    private void OnBuildChecked(bool isBuilt)
    {
        if (isBuilt)
            CallAchievedEvent();
    }
}
