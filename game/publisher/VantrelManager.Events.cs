/*
 * Gives the game's events their names and contexts and hands them to VantrelPlatformManager.
 * LevelStart and StageStart store their numbers, which StoredLevel and StoredStage supply to
 * events that name none. The start and end of a level also set IsLevelStarted, and a completed
 * level may be reported to the attribution service and the host application as well.
 */
using System.Globalization;

namespace Game;

// The families of analytics events. One without a level of its own belongs to the level and stage that were begun last.
public sealed partial class VantrelManager
{
    /// <summary>A level was started, and has neither been completed nor failed.</summary>
    internal bool IsLevelStarted { get; private set; }

    internal static int StoredLevel => Preferences.GetInt(VantrelKeys.Level);

    /// <summary>
    /// Starting a level doesn't reset this. After StageStart(4, 2) and LevelStart(5), an event
    /// without numbers is filed under level 5, stage 2.
    /// </summary>
    internal static int StoredStage => Preferences.GetInt(VantrelKeys.Stage);

    public static void SendEvent(string eventName, string context) => SendEvent(eventName, StoredLevel, StoredStage, context);

    public static void SendEvent(string eventName, int level, int stage, string context) =>
        VantrelPlatformManager.SendEvent(eventName, level, stage, context);

    /// <summary>For an event that must not be lost if the start-up is still running.</summary>
    public static void SendEventAfterInit(string eventName, string context) => AfterInit(() => SendEvent(eventName, context));

    /// <summary>
    /// The frame rate travels in an argument of its own, and the context stays empty.
    /// </summary>
    public static void SendFPSEvent(string eventName, int level, int stage, string fps) =>
        VantrelPlatformManager.SendEvent(eventName, level, stage, "", fps);

    /// <summary>
    /// For advert events without network or revenue, which keep the defaults of
    /// VantrelPlatformManager.SendEvent.
    /// </summary>
    public static void SendAdEvent(string eventName, string placement, string context, bool batchMode) =>
        VantrelPlatformManager.SendEvent(eventName, StoredLevel, StoredStage, context, placement: placement, batchMode: batchMode);

    public static void SendAdEvent(
        string eventName, string placement, string networkName, string networkPlacementID, double revenue, string context, bool batchMode) =>
        VantrelPlatformManager.SendEvent(eventName, StoredLevel, StoredStage, context, "", placement, networkName, networkPlacementID, revenue, batchMode);

    public static void SendEventPromoShow(string promoTargetAppName, string placement) => SendPromo("promo_show", promoTargetAppName, placement);

    public static void SendEventPromoClick(string promoTargetAppName, string placement) => SendPromo("promo_click", promoTargetAppName, placement);

    public static void LevelStart(int level, string context)
    {
        // Set before anything is sent, so that a crash during the steps below is already reported
        // with this level.
        CrashReportKey("level_start", level.ToString(CultureInfo.InvariantCulture));
        SendEvent("level_start", level, 0, context);
        Preferences.SetInt(VantrelKeys.Level, level);
        SaveSettings();
        // Without an instance, nothing is set, but the event has been sent and the level stored
        // all the same.
        instance?.IsLevelStarted = true;
    }

    public static void LevelComplete(int level, string context)
    {
        SendEvent("level_complete", level, 0, context);
        instance?.IsLevelStarted = false;

        // The first entry for this level decides. If its token is empty, the attribution service
        // hears nothing, even if a later entry for the same level has one.
        if (VantrelRemoteConfig.parsedEndTokens.FirstOrDefault(token => token.endLevel == level) is { endToken: not "" } found)
            Attribution?.SendEvent(found.endToken, new Dictionary<string, string> { ["level"] = level.ToString(CultureInfo.InvariantCulture) });

        // Only the exact level counts: with a setting of 10, completing level 10 is logged, but 9
        // or 11 isn't. A setting of 0 or less matches no level.
        if (level > 0 && VantrelRemoteConfig.gameSettings.firebase_level_end == level)
            Host?.LogLevelEnd(level);
    }

    public static void LevelFail(int level, string context)
    {
        // The stored level stays, so events sent before the next try still belong to the failed
        // level.
        SendEvent("level_fail", level, 0, context);
        instance?.IsLevelStarted = false;
    }

    public static void StageStart(int level, int stage, string context)
    {
        SendEvent("stage_start", level, stage, context);
        Preferences.SetInt(VantrelKeys.Stage, stage);
        SaveSettings();
    }

    public static void StageComplete(int level, int stage, string context) => SendEvent("stage_complete", level, stage, context);

    public static void StageFail(int level, int stage, string context) => SendEvent("stage_fail", level, stage, context);

    public static void SoftIncome(int amount, int total, string place) => SendFlow("soft_income", amount, total, place);

    public static void SoftOutcome(int amount, int total, string place) => SendFlow("soft_outcome", amount, total, place);

    public static void HardIncome(int amount, int total, string place) => SendFlow("hard_income", amount, total, place);

    public static void HardOutcome(int amount, int total, string place) => SendFlow("hard_outcome", amount, total, place);

    /// <summary>
    /// The stage is a name inside the context. The event itself still carries the stored level and
    /// stage.
    /// </summary>
    public static void ProgressionStart(string world, string stage, int seq) =>
        SendEvent("progression_start", Json.Members.Write(new { world, stage, seq }));

    public static void ProgressionFailed(string world, string stage, int seq) =>
        SendEvent("progression_failed", Json.Members.Write(new { world, stage, seq }));

    public static void ProgressionCompleted(string world, string stage, int seq, int duration) =>
        SendEvent("progression_completed", Json.Members.Write(new { world, stage, seq, duration }));

    /// <summary>Reports whether a button that offers a reward could show its advert now.</summary>
    public static void RewardedButtonActive(string placement) =>
        SendAdEvent(VantrelAds.RewardedAvailable(placement) ? "rew_pre" : "rew_nofill", placement, placement, batchMode: true);

    /// <summary>
    /// The object's members take their names from the parameters, so renaming a parameter alters
    /// what is sent.
    /// </summary>
    private static void SendFlow(string eventName, int amount, int total, string place) =>
        SendEvent(eventName, Json.Members.Write(new { amount, total, place }));

    /// <summary>
    /// Goes out as an advert event, so the placement has its own argument and the context names
    /// just the app.
    /// </summary>
    private static void SendPromo(string eventName, string promo_target_app_name, string placement) =>
        SendAdEvent(eventName, placement, Json.Members.Write(new { promo_target_app_name }), batchMode: true);
}
