namespace Game.UI;

/// <summary>Offers the next level at its price after perks. At the top level it hides itself.</summary>
public abstract class BaseUpgradePanelController<TKind> : BaseToolPanelController<WorkshopUpgradeUIModel, ToolUpgradeView, TKind>
    where TKind : IUpgrades
{
    private IPerkBonusProvider _perkBonusProvider = null!;

    [Inject]
    public void Construct(ICharacterLevelSystem characterLevelSystem) => _perkBonusProvider = characterLevelSystem.PerkBonusProvider;

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        _perkBonusProvider.OnPerksReInitialized += OpenAnew;

        if (TKind.Next is { } next)
            model.Initialize(next, TKind.Price(next, _perkBonusProvider));
        else
            Deactivate();
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.Price.Close();
        _perkBonusProvider.OnPerksReInitialized -= OpenAnew;
    }

    private void OpenAnew()
    {
        Deactivate();
        Activate();
    }
}

public sealed class ToolUpgradeController : BaseUpgradePanelController<ToolUpgrades>;

public sealed class WeaponUpgradeController : BaseUpgradePanelController<WeaponUpgrades>;
