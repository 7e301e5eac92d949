using Game.Events;

namespace Game.UI;

/// <summary>Offers a turret's next level. The site works out all values and does the paying; the panel shows and forwards.</summary>
public sealed class TurretUpgradeController : BaseController<TurretUpgradeModel, TurretUpgradeView>
{
    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        EventHolder<TurretEvents.OnUIUpgradeSet>.AddListener(Fill);
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.Price.Close();
        EventHolder<TurretEvents.OnUIUpgradeSet>.RemoveListener(Fill);
    }

    private void Fill(TurretEvents.OnUIUpgradeSet offer)
    {
        model.Initialize(offer.Data, offer.Resources);
        model.CallIconSetEvent(offer.Icon);
        model.CallLevelSetEvent(offer.Level);
        model.CallPowerSetEvent(offer.PreviousPower, offer.NextPower);
        model.CallAnchorSetEvent(offer.AnchorPoint);
        model.CallAppearEvent();
    }
}

public abstract class TurretUpgradeView : Initiable<TurretUpgradeModel>;
