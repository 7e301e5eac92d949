/*
 * Ties the gun's offer to the wave: its start begins the pause, the base class then shows the
 * offer, and its end takes back whichever of the two is there. A boost that has been started
 * counts on beyond the wave. Outside of waves only a revival brings the offer.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Offers the gun's boost once in each wave, and again after a revival.</summary>
public sealed class WeaponMultiplyInGameView : BoostOfferInGameView
{
    protected override bool IsOwnedForGood => PurchasesSaveHandler.IsGunDamage;

    protected override bool IsFirstUse => GeneralSaveHandler.IsFirstWeaponMultiply;

    protected override int SecondsLeft
    {
        get => GeneralSaveHandler.GetWeaponMultiplyDuration;
        set => GeneralSaveHandler.SetWeaponMultiplyDuration(value);
    }

    protected override int PauseSeconds => Vantrel.remoteConfig.WeaponMultiplierShowDelay;

    protected override int BoostSeconds => Perks.ModifyGunBoostTimeByPerks(Vantrel.remoteConfig.WeaponMultiplyEffectDuration);

    protected override int Factor => Vantrel.remoteConfig.WeaponMultiplyValue;

    protected override string Placement => VantrelConfig.REW_WEAPON_MULTIPLIER;

    protected override Sprite? Icon =>
        GameConfig.Instance.Weapon.LevelWeaponContainer.TryGetBestWeaponUpTo(CharacterSaveHandler.WeaponLevel, out var gun) ? gun.Icon : null;

    /// <summary>
    /// The first lambda of a pair is the condition. A boost still running at the start of a wave
    /// therefore costs that wave its pause and offer, even if it runs out soon after. A revival
    /// shows the offer at once, without a pause.
    /// </summary>
    protected override Listeners CreateListeners() => new Listeners()
        .On<WaveEvents.OnLevelDefenceEnter>(_ => !IsBoostRunning, _ => BeginPause())
        .On<WaveEvents.OnLevelDefenceExit>(_ => Withdraw())
        .On<LevelEvents.OnRestartComplete>(_ => Withdraw())
        .On<LevelEvents.OnReviveComplete>(_ => !IsBoostRunning, _ => ShowOffer())
        .On<TaskEvents.Task.OnWeaponUpgraded>(_ => RefreshIcons())
        .On<PurchasesEvents.OnGunDamagePurchase>(_ => OnBoughtForGood());

    protected override void RaiseStart() => EventHolder<CharacterEvents.StartWeaponMultiply>.CallEvent(new());

    /// <summary>
    /// Only announces the end; the next offer waits for a wave or a revival.
    /// </summary>
    protected override void OnBoostOver() => EventHolder<CharacterEvents.CompleteWeaponMultiply>.CallEvent(new());
}
