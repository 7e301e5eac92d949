using Game.Events;

namespace Game.Entity;

// The price. A unit leaves the wallet first, and counts once its icon has landed.
public sealed partial class UpgradePointModel
{
    public event Action<IReadOnlyList<ResourcePayProgression>>? OnInitialize;
    public event Action<IReadOnlyList<ResourcePayProgression>>? OnBuildProgress;
    public event Action? OnProgressComplete;

    /// <summary>A wave begins or ends while the pay zone is still needed.</summary>
    public event Action? OnHide;
    public event Action? OnShow;

    /// <summary>The payments, one for each resource of the price. Empty if the site was loaded in a later phase.</summary>
    public List<ResourcePayProgression> PayProgressions { get; private set; } = [];

    /// <summary>The site was restored, and found to be in its paying phase.</summary>
    public bool HasPrice { get; private set; }

    public bool IsPaid => PayProgressions.TrueForAll(payment => payment.IsCompleted);

    public List<ResourceCapacity> ResourcesLeft =>
        PayProgressions.ConvertAll(payment => new ResourceCapacity(payment.Resource, payment.ProgressionLeft, isPerkAffect: true));

    /// <summary>Whether the level could stop for the choice of a turret right now.</summary>
    public Func<bool> CanChoose { get; set; } = () => true;

    /// <summary>Asks for the whole price.</summary>
    public void CallInitializeEvent(IPerkBonusProvider perks) =>
        Owe(perks.ModifyTurretBuildPriceByPerks(Data.Resources).Select(price => new ResourcePayProgression(price.Data, price.Capacity, 0, 0)));

    /// <summary>Asks for what the record still owes. Resources that the game no longer knows are forgiven.</summary>
    public void CallInititalizeEvent(TurretSaveUnit record) => Owe(
        from left in record.LeftedResources
        join resource in GameConfig.Instance.ResourceData.Resources on left.ID equals resource.ID
        select new ResourcePayProgression(resource, left.Count, 0, 0));

    /// <summary>Units that have not left the wallet yet.</summary>
    public int GetAwaitPriceLeft(ResourceData resource) => PaymentOf(resource)?.AwaitPriceLeft ?? 0;

    public bool IsAwaitPriceLeft(ResourceData resource) => GetAwaitPriceLeft(resource) > 0;

    public bool IsAwaitProgressAccessable(ResourceData resource, int value) => PaymentOf(resource)?.AwaitPriceLeft >= value;

    /// <summary>Units have left the wallet.</summary>
    public void AddAwaitProgress(ResourceData resource, int toAdd)
    {
        if (IsAwaitProgressAccessable(resource, toAdd))
            PaymentOf(resource)!.AddAwaitProgression(toAdd);
    }

    /// <summary>Units have landed.</summary>
    public void AddProgress(ResourceData resource, int progress)
    {
        if (PaymentOf(resource) is not { } paid)
            return;

        paid.AddProgression(progress);
        OnBuildProgress?.Invoke(PayProgressions);
        TurretSaveHandler.SetTurretTargetResources(Data.ID, resource.ID, paid.ProgressionLeft);
        EventHolder<TaskEvents.Progression.OnTurretProgressionUpdate>.CallEvent(new(Data, ResourcesLeft));

        if (IsPaid)
            Complete();
    }

    /// <summary>Opens the choice of a turret. If the level is busy, the zone only says that all is paid.</summary>
    public void Complete()
    {
        if (!CanChoose())
        {
            OnInitialize?.Invoke(PayProgressions);
            return;
        }

        OnProgressComplete?.Invoke();

        // The choice screen hears of the turrets only once the level has opened it.
        EventHolder<InteractionEvents.OnUpgrade>.CallEvent(new());
        EventHolder<UIEvents.OnUpgradesChoiceSet>.CallEvent(new(Data.ID, Data.TurretDatas));
    }

    public void CallHideEvent()
    {
        if (TurretData is null)
            OnHide?.Invoke();
    }

    public void CallShowEvent()
    {
        if (TurretData is null)
            OnShow?.Invoke();
    }

    private void Owe(IEnumerable<ResourcePayProgression> price)
    {
        PayProgressions = [.. price];
        HasPrice = true;
        OnInitialize?.Invoke(PayProgressions);
    }

    private ResourcePayProgression? PaymentOf(ResourceData resource) => PayProgressions.Find(payment => payment.Resource == resource);
}
