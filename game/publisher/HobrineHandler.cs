/*
 * Gathers the calls to the publisher's library in one static place. The reporting methods only
 * turn game values into an event name and a text and send them on. The two advert methods answer
 * differently: ShowReward may call back at once, later or not at all, while ShowInterstitial
 * returns whether an advert is shown. When an advert has ended, a static event tells the rest of
 * the game; both events keep their subscribers until Reset.
 */
using Game.Events;

namespace Game;

/// <summary>What the game tells its publisher, and how it asks for adverts.</summary>
public static class HobrineHandler
{
    /// <summary>A rewarded advert has answered, whichever way.</summary>
    public static event Action? OnRewardAdsShowed;

    public static event Action? OnInterstitialAdsShowed;

    public static void StartTaskEvent(int taskIndex) => Vantrel.LevelStart(taskIndex, "");

    public static void CompleteTaskEvent(int taskIndex) => Vantrel.LevelComplete(taskIndex, "");

    public static void UpgradeWeaponEvent(int level) => Vantrel.SendEvent("weapon_upgrade", $"lvl {level}");

    public static void UpgradeToolEvent(int level) => Vantrel.SendEvent("tool_upgrade", $"lvl {level}");

    public static void BuildTurretEvent(int buildIndex, string turretType) =>
        Vantrel.SendEvent("build_turret", $"build index {buildIndex} type {turretType}");

    /// <param name="upgradeLevel">The level that was reached, counted from 1.</param>
    public static void UpgradeTurretEvent(int buildIndex, string turretType, int upgradeLevel) =>
        Vantrel.SendEvent("upgrade_turret", $"build index {buildIndex} type {turretType} level {upgradeLevel}");

    public static void DeadWaveEvent() => Vantrel.SendEvent("character_death", "wave death");

    public static void DeadEvent() => Vantrel.SendEvent("character_death", "loot death");

    public static void MotorcycleDestroyedEvent() => Vantrel.SendEvent("Motorcycle_destroyed", "wave");

    public static void StartWave(int territoryIndex, int waveIndex) => SendWaveEvent("start_wave", territoryIndex, waveIndex);

    public static void CompleteWave(int territoryIndex, int waveIndex) => SendWaveEvent("complete_wave", territoryIndex, waveIndex);

    public static void FailedWave(int territoryIndex, int waveIndex) => SendWaveEvent("failed_wave", territoryIndex, waveIndex);

    public static void RateUsPopupShown() => Vantrel.SendEvent("rateus_shown", "rateus_shown");

    public static void RescueNPC(NPCData data) => Vantrel.SendEvent("npc_rescue", $"npc - {data.Name}, id - {data.ID}");

    public static void UpgradeNPC(NPCData data, int level) =>
        Vantrel.SendEvent("npc_upgrade", $"npc - {data.Name}, id - {data.ID}, lvl - {level}");

    public static void LevelUp(int level, int perkId) => Vantrel.SendEvent("level_up", $"level - {level}, perk - {perkId}");

    public static void SwitchPerk(int level, int perkId) => Vantrel.SendEvent("perk_switch", $"level - {level}, perk - {perkId}");

    public static void ResetPerks() => Vantrel.SendEvent("reset_perks", "all_perks_reseted");

    /// <summary>
    /// Shows an advert for a reward and answers with whether it was earned. If there is none to show, the player is told
    /// so, and there is no answer: the caller stays as it is and may ask again.
    /// </summary>
    public static void ShowReward(string placement, Action<bool>? onCallback)
    {
        // Without adverts the reward counts as earned at once. OnRewardAdsShowed is not raised on
        // this path, so only the callback tells the caller.
        if (PurchasesSaveHandler.IsNoRewardAds() || !CheatSettings.IsAdv)
        {
            onCallback?.Invoke(true);
            return;
        }

        if (!Vantrel.RewardedAvailable(placement))
        {
            EventHolder<UIEvents.OnNoAds>.CallEvent(new());
            GameStatics.World.Log.Message("Reward show failed!");
            return;
        }

        // Taptic stays paused until the library answers, whether or not the reward was earned.
        Taptic.IsPaused = true;

        Vantrel.ShowRewarded(placement, isEarned =>
        {
            Taptic.IsPaused = false;
            // The answer is passed on when it is false as well, so the callback has to check it
            // before it gives anything.
            SaveHandlers.InOneWrite(() => onCallback?.Invoke(isEarned));
            OnRewardAdsShowed?.Invoke();
        });
    }

    /// <summary>
    /// Asks only the library and not CheatSettings.IsAdv, so ShowInterstitial can still return
    /// false after this was true.
    /// </summary>
    public static bool IsInterstitialAvailable(string placement) => Vantrel.InterstitialAvailable(placement);

    /// <summary>Says whether an advert is shown; the callback comes only then, at its end.</summary>
    public static bool ShowInterstitial(string placement, Action? onInterCallback)
    {
        // The callback does not run when the result is false, so the caller has to go on by
        // itself.
        if (!CheatSettings.IsAdv)
            return false;

        if (!Vantrel.InterstitialAvailable(placement))
        {
            GameStatics.World.Log.Message("Interstitial show failed!");
            return false;
        }

        Vantrel.ShowInterstitial(placement, () =>
        {
            // The caller's own callback comes first, then the event for all other listeners.
            onInterCallback?.Invoke();
            OnInterstitialAdsShowed?.Invoke();
        });

        return true;
    }

    public static void NoAds()
    {
        Vantrel.NoAds();
        EventHolder<HobrineEvents.OnNoAds>.CallEvent(new());
    }

    public static void DisableNoAds() => Vantrel.DisableNoAds();

    /// <summary>
    /// Static events outlive the objects that subscribe to them; without this, old subscribers
    /// would be kept and called again.
    /// </summary>
    internal static void Reset() => (OnRewardAdsShowed, OnInterstitialAdsShowed) = (null, null);

    /// <summary>
    /// Indexes count from 0 but are reported from 1: territory 0 and wave 4 are sent as "territory
    /// 1 wave 5".
    /// </summary>
    private static void SendWaveEvent(string eventName, int territoryIndex, int waveIndex) =>
        Vantrel.SendEvent(eventName, $"territory {territoryIndex + 1} wave {waveIndex + 1}");
}
