using Game.Events;

namespace Game.Entity;

/// <summary>Takes the price from the wallet, unit by unit, while the character stands in the pay zone.</summary>
public sealed class BuyZoneUpgradePointView : UpgradePointView
{
    [Authored, FillsItself] private readonly BuyZoneController _buyZone = null!;

    private IPerkBonusProvider _perkBonusProvider = null!;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    public override void OnInitializing() => _buyZone.ForceInit();

    public override void OnSubscribeEvents()
    {
        Model.OnInitialize += _buyZone.Init;
        Model.OnBuildProgress += _buyZone.UpdateProgress;
        Model.OnProgressComplete += OnProgressComplete;
        Model.OnHide += OnHide;
        Model.OnShow += _buyZone.Show;
        Model.OnPaidRestore += _buyZone.Deactivate;
        _buyZone.OnEnabled += OnZoneEnabled;
        _buyZone.OnEnter += OnEnter;
        _buyZone.OnExit += OnExit;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnInitialize -= _buyZone.Init;
        Model.OnBuildProgress -= _buyZone.UpdateProgress;
        Model.OnProgressComplete -= OnProgressComplete;
        Model.OnHide -= OnHide;
        Model.OnShow -= _buyZone.Show;
        Model.OnPaidRestore -= _buyZone.Deactivate;
        _buyZone.OnEnabled -= OnZoneEnabled;
        _buyZone.OnEnter -= OnEnter;
        _buyZone.OnExit -= OnExit;
    }

    private void OnZoneEnabled() => _buyZone.Init(Model.PayProgressions);

    private void OnProgressComplete()
    {
        StopRoutines();
        _buyZone.Disappear();
    }

    /// <summary>A hidden zone reports no exit, so paying ends here.</summary>
    private void OnHide()
    {
        StopRoutines();
        _buyZone.Hide();
    }

    private void OnEnter(BuyZoneController zone) => Run(Visit());

    private void OnExit(BuyZoneController zone) => StopRoutines();

    private IEnumerator<Wait> Visit()
    {
        // A character who is loaded into the zone is there before the site knows its price.
        while (!Model.HasPrice)
            yield return Wait.NextFrame;

        if (Model.Record is null)
            InitSaveData();

        Model.PayProgressions.ForEach(payment => Run(PayingProcess(payment.Resource)));

        // The last landing opens the choice itself, unless the level is busy then or all was paid at an earlier visit.
        yield return Wait.Until(() => Model.IsPaid && Model.CanChoose());
        Model.Complete();
    }

    private IEnumerator<Wait> PayingProcess(ResourceData resource)
    {
        var delay = GameConfig.Instance.Buying.BuyingProcess.BuyProccessDelay;
        var nextUnit = World.Time.Now;

        while (Model.IsAwaitPriceLeft(resource))
        {
            // What is still flying to the wallet is paid when it arrives.
            if (!ResourcesSaveHandler.IsResource(resource))
            {
                yield return Wait.Until(() => ResourcesSaveHandler.IsResource(resource));
                nextUnit = World.Time.Now;
            }

            // More than one unit is due in a frame that lasts longer than the delay. A slow disk would make it longer still.
            SaveHandlers.InOneWrite(() =>
            {
                for (; nextUnit <= World.Time.Now && CanPay(resource); nextUnit += delay)
                    PayUnit(resource);
            });

            yield return Wait.Seconds((float)(nextUnit - World.Time.Now));
        }
    }

    private bool CanPay(ResourceData resource) => Model.IsAwaitPriceLeft(resource) && ResourcesSaveHandler.IsResource(resource);

    private void PayUnit(ResourceData resource)
    {
        Model.AddAwaitProgress(resource, 1);
        EventHolder<ResourceEvents.OnResourceRequest>.CallEvent(new(resource, Model, _buyZone.CollectTarget ?? Transform, 1));
        ResourcesSaveHandler.RemoveResource(resource, 1);
    }

    private void InitSaveData()
    {
        var site = Model.Data;
        var owed = _perkBonusProvider.ModifyTurretBuildPriceByPerks(site.Resources).ConvertAll(price => new ResourceLeftSaveData(price.Data.ID, price.Capacity));
        TurretSaveHandler.Add(new TurretSaveUnit(site.ID, TurretProgressType.Paying, (int)site.Duration.TotalSeconds, owed));
    }
}
