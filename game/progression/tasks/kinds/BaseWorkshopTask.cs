using Game.Events;

namespace Game.Entity;

/// <summary>An upgrade task whose levels are made at a workshop.</summary>
public abstract class BaseWorkshopTask<TKind> : BaseUpgradeTask where TKind : IUpgrades
{
    /// <summary>The player has pressed the upgrade button, which empties the wallet before the save says that an upgrade runs.</summary>
    private bool _isApplied;

    protected override UpgradeProgressType Progression => TKind.Progression;

    protected override bool IsPaid => _isApplied || base.IsPaid;

    public override void Start()
    {
        _isApplied = false;
        base.Start();
    }

    protected override IReadOnlyList<ResourceCapacity> GetPrice() => TKind.Next is { } next ? TKind.Price(next, Perks) : [];

    protected override void Listen(Listeners listeners) => base.Listen(listeners
        .On<WorkshopEvents<TKind>.OnEarlyUpgradeApplyClick>(_ => SetApplied(true))
        .On<WorkshopEvents<TKind>.OnResultShow>(_ => SetApplied(false))
        .On<WorkshopEvents<TKind>.OnDeactivation>(_ => SetApplied(false)) // The player may walk off before the press has paid.
        .On<WorkshopEvents<TKind>.OnBlendComplete>(_ => ShowNeedsSoon()));

    private void SetApplied(bool isApplied)
    {
        _isApplied = isApplied;
        ShowNeeds();
    }
}
