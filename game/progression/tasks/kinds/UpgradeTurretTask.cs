using Game.Events;

namespace Game.Entity;

/// <summary>Bring the turret of a site to the level that is the task's target.</summary>
public sealed class UpgradeTurretTask : BaseUpgradeTask
{
    [Authored] private readonly TurretBuildData _data = null!;

    protected override int Level => (Saved?.UpgradeIndex ?? 0) + 1;

    protected override UpgradeProgressType Progression => Saved?.ProgressType switch
    {
        null or TurretProgressType.Complete => UpgradeProgressType.Await,
        TurretProgressType.UpgradeClaim => UpgradeProgressType.Claim,
        _ => UpgradeProgressType.Upgrade,
    };

    private TurretSaveUnit? Saved => TurretSaveHandler.TryGetData(_data.ID, out var unit) ? unit : null;

    protected override IReadOnlyList<ResourceCapacity> GetPrice()
    {
        var request = new TaskEvents.Progression.OnTurretUpgradeResourceRequest(_data);
        EventHolder<TaskEvents.Progression.OnTurretUpgradeResourceRequest>.CallEvent(request);
        return request.ResourcesLeft;
    }

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<TurretEvents.OnPreUpgrade>(_ => ShowNeedsSoon()) // It names no site, so the save has to tell whether it was this one.
        .On<TurretEvents.OnBuildingTimeComplete>(_ => ShowNeedsSoon())
        .On<TurretEvents.OnTurretUpgraded>(e => e.ID == _data.ID, _ => OnUpgraded()));
}
