/*
 * Keeps how much of each resource in a repair's price is paid, and answers the model when it asks
 * what is left. A saved remainder replaces the list built at initialization; payments then find
 * their entry by resource ID. Wallet, entry and save change at once on a payment, while the panel
 * hears of it only after the icons' flight.
 */
using Game.Events;

namespace Game.Entity;

/// <summary>Takes payments from the wallet, saves them, and reports the progress to the repair panel.</summary>
public sealed class ProgressionRepairableView : RepairableView
{
    private List<RepairableProgression> _repairableProgressions = [];
    private int _paymentsInFlight;

    public override void OnInitializing() =>
        _repairableProgressions = Model.RepairableData.Resources.ConvertAll(price => new RepairableProgression(price.Data, price.Capacity, 0));

    public override void OnSubscribeEvents()
    {
        Model.OnResourcesProgressInit += Restore;
        Model.OnProgressionUpdate += Report;
        Model.OnProgressionGet += GetLeft;
        Model.OnPayment += Pay;
        EventHolder<ResourceEvents.OnResourcesWereAdded>.AddListener(OnResourcesWereAdded);
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnResourcesProgressInit -= Restore;
        Model.OnProgressionUpdate -= Report;
        Model.OnProgressionGet -= GetLeft;
        Model.OnPayment -= Pay;
        EventHolder<ResourceEvents.OnResourcesWereAdded>.RemoveListener(OnResourcesWereAdded);
    }

    // A resource that the save doesn't know was added to the price later, and counts as paid.
    private void Restore(List<ResourceLeftSaveData> saved) => _repairableProgressions = Model.RepairableData.Resources.ConvertAll(price =>
        new RepairableProgression(price.Data, price.Capacity, price.Capacity - (saved.Find(left => left.ID == price.Data.ID)?.Count ?? 0)));

    private void Report() => EventHolder<FixableEvents.OnUpdateProgression>.CallEvent(new(_repairableProgressions));

    /// <summary>
    /// Entries paid in full stay in the list with a count of 0. A saved list of nothing but zeros
    /// is what makes the controller treat the object as repaired at the next start.
    /// </summary>
    private List<ResourceLeftSaveData> GetLeft() =>
        _repairableProgressions.ConvertAll(static entry => new ResourceLeftSaveData(entry.Data.ID, entry.LeftProgression));

    private RepairableProgression? Find(ResourceData resource) => _repairableProgressions.Find(entry => entry.Data.ID == resource.ID);

    // Loot that lands in the wallet while the panel is open can be paid without leaving the zone first.
    private void OnResourcesWereAdded(ResourceEvents.OnResourcesWereAdded added)
    {
        // A resource outside the price finds no entry and fails this pattern, just as one that is
        // fully paid does.
        if (Model.IsActivated && Find(added.ResourceData) is { IsCompleted: false })
            Report();
    }

    private void Pay(ResourceData resource, Vector3 position)
    {
        if (Find(resource) is not { } entry)
            return;

        // Pays what the wallet has, up to what is left: with 3 in the wallet and 5 left, 3 are
        // paid and 2 remain; with 8 in the wallet, 5 are paid.
        var amount = Math.Min(ResourcesSaveHandler.GetResourceCount(resource), entry.LeftProgression);
        entry.AddProgression(amount);
        ResourcesSaveHandler.RemoveResource(resource, amount);
        RepairableSaveHandler.UpdateProgression(Model.ID, GetLeft());

        EventHolder<ResourceEvents.OnResourceRoundPay>.CallEvent(new(resource, position, amount));
        Run(ReportAfterFlight(entry));
        EventHolder<FixableEvents.OnFixResourcePayment>.CallEvent(new(Model.TaskID, new ResourceCapacity(resource, amount, isPerkAffect: true)));
    }

    private IEnumerator<Wait> ReportAfterFlight(RepairableProgression entry)
    {
        var icons = GameConfig.Instance.UI.Resources;
        // Shared by the flights of all resources: two quick payments bring it to 2, and the first
        // landing back to 1, so completion waits for the second.
        _paymentsInFlight++;
        yield return Wait.Seconds(icons.RoundSpawnRadiusDuration + icons.RoundSpawnMotionDuration);
        _paymentsInFlight--;

        // The panel may show another object's price by now.
        if (!Model.IsActivated)
            yield break;

        EventHolder<FixableEvents.OnUpdateSingleProgression>.CallEvent(new(entry));

        if (Model.IsPaid && _paymentsInFlight == 0)
            EventHolder<FixableEvents.OnProgressionComplete>.CallEvent(new());
    }
}
