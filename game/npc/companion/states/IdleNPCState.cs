using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>Stands at his post between waves, and offers his next training while the player is near.</summary>
/// <param name="anchor">The panel of the offer follows it.</param>
public sealed class IdleNPCState(NPCModel model, CompanionServices services, Transform anchor) : CombatNPCState<NPCModel>(model)
{
    private bool _isOffering;

    private UpgradeNPCCanvas Panel => services.UpgradeCanvas;

    public override void Enter()
    {
        model.OnCharacterEnter += Offer;
        model.OnCharacterExit += Withdraw;

        // The end of that clip asks for the guard state.
        model.OnWaveGameMode += model.CallIdleExitEvent;
        model.CallIdleEnterEvent();
        model.CallInteractionsReloadEvent();

        if (!model.IsIdleGameMode)
            model.CallStateSwitchEvent(NPCState.Guard);
    }

    public override void Exit()
    {
        model.OnCharacterEnter -= Offer;
        model.OnCharacterExit -= Withdraw;
        model.OnWaveGameMode -= model.CallIdleExitEvent;
        Withdraw();
    }

    private void Offer()
    {
        if (_isOffering || !TryGetNextUpgradeData(services.SceneManager.SaveHandler, out var next))
            return;

        _isOffering = true;
        var nextPower = services.Perks.ModifyNPCPowerByPerks(next.Data.Power);
        Panel.Initialize(anchor, model.NPCData.Icon, next.Level, model.UpgradeData.Power, nextPower, next.Data.Resources);
        Panel.OnUpgradePress += OnUpgradePress;
        services.Perks.OnPerksReInitialized += OfferAnew;
    }

    private void Withdraw()
    {
        // All companions share the panel, and it may be showing another one's offer.
        if (!_isOffering)
            return;

        _isOffering = false;
        Panel.OnUpgradePress -= OnUpgradePress;
        services.Perks.OnPerksReInitialized -= OfferAnew;
        Panel.Deactivate();
    }

    private void OfferAnew()
    {
        Withdraw();
        Offer();
    }

    private void OnUpgradePress()
    {
        if (!TryGetNextUpgradeData(services.SceneManager.SaveHandler, out var next))
            return;

        if (ResourcesSaveHandler.GetMissing(next.Data.Resources) is [_, ..] missing)
        {
            EventHolder<LootableEvents.OnLootableSearch>.CallEvent(new(missing, IgnoreLevel: false));
            return;
        }

        ResourcesSaveHandler.RemoveResource(next.Data.Resources);
        model.CallStateSwitchEvent(NPCState.Upgrade);
    }
}
