using Game.Events;

namespace Game.Entity;

/// <summary>Pay for the turret of a site, wait for it and claim it.</summary>
public sealed class BuildTurretTask : BasePriceTask
{
    [Authored] private readonly TurretBuildData _data = null!;

    protected override bool IsPaid => TurretSaveHandler.TryGetData(_data.ID, out var unit) && unit.ProgressType != TurretProgressType.Paying;

    /// <summary>Pieces that are flying to the site count as paid, since they have left the wallet.</summary>
    protected override IReadOnlyList<ResourceCapacity> GetPrice()
    {
        if (IsPaid)
            return _data.Resources;

        var request = new TaskEvents.Progression.OnTurretBuyZoneInteraction(_data);
        EventHolder<TaskEvents.Progression.OnTurretBuyZoneInteraction>.CallEvent(request);
        return [.. request.PayProgression.Select(entry => new ResourceCapacity(entry.Resource, entry.AwaitPriceLeft, isPerkAffect: true))];
    }

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<TurretEvents.OnTurretBuilded>(e => e.ID == _data.ID, _ => AddProgress(1))
        .On<TaskEvents.Progression.OnTurretProgressionUpdate>(OnTurretProgressionUpdate));

    protected override void OnTaskChecked() => EventHolder<TaskEvents.Progression.OnTurretBuildCheck>.CallEvent(new(_data, AddFound));

    private void OnTurretProgressionUpdate(TaskEvents.Progression.OnTurretProgressionUpdate e)
    {
        if (e.TurretData.ID != _data.ID)
            return;

        ShowNeeds();
        CallSubTasksProgressedEvent();
    }
}
