/*
 * Sells the lasting weapon multiplier: the grant starts the boost, then saves the purchase, and
 * only then announces it, so listeners run after the save.
 */
using Game.Events;

namespace Game.UI;

public sealed class GunDamageForeverProposition : BaseSpecialProposition
{
    protected override int Factor => Vantrel.remoteConfig.WeaponMultiplyValue;

    public override bool IsPropositionPurchased() => PurchasesSaveHandler.IsGunDamage;

    public override void GetProposition()
    {
        EventHolder<CharacterEvents.StartWeaponMultiply>.CallEvent(new());
        PurchasesSaveHandler.PurchaseGunDamage();
        EventHolder<PurchasesEvents.OnGunDamagePurchase>.CallEvent(new());
    }
}
