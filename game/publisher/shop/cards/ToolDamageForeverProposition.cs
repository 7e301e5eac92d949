/*
 * Sells the lasting tool multiplier, with its factor read from the remote config; the grant starts
 * the boost and saves the purchase before it raises the purchase event.
 */
using Game.Events;

namespace Game.UI;

public sealed class ToolDamageForeverProposition : BaseSpecialProposition
{
    protected override int Factor => Vantrel.remoteConfig.ToolMultiplyValue;

    public override bool IsPropositionPurchased() => PurchasesSaveHandler.IsToolDamage;

    public override void GetProposition()
    {
        EventHolder<CharacterEvents.StartToolMultiply>.CallEvent(new());
        PurchasesSaveHandler.PurchaseToolDamage();
        EventHolder<PurchasesEvents.OnToolDamagePurchase>.CallEvent(new());
    }
}
