/*
 * Writes the game's events to the log as lines with a name, a level, a stage and a context. The
 * specific methods build the name and context and end in the SendEvent that takes four arguments.
 * LevelStart and StageStart also store their number in the preferences, from where the shorter
 * SendEvent takes it for events that name none.
 */
using System.Text.Json;

namespace Game;

/// <summary>What the publisher wants to know. Events without a level of their own belong to the one begun last.</summary>
public sealed partial class VantrelManager
{
    /// <summary>
    /// Reads the preferences at each call, so the numbers are those stored at this moment, possibly
    /// by an earlier run.
    /// </summary>
    public static void SendEvent(string eventName, string context) =>
        SendEvent(eventName, Preferences.GetInt(LevelKey), Preferences.GetInt(StageKey), context);

    public static void SendEvent(string eventName, int level, int stage, string context) =>
        GameStatics.World.Log.Message($"Event {eventName}, level {level}, stage {stage}: {context}");

    public static void SendEventPromoShow(string promoTargetAppName, string placement) => SendPromo("promo_show", promoTargetAppName, placement);

    public static void SendEventPromoClick(string promoTargetAppName, string placement) => SendPromo("promo_click", promoTargetAppName, placement);

    public static void LevelStart(int level, string context)
    {
        // A level event concerns no single stage and so passes 0. The stored stage isn't touched
        // by this.
        SendEvent("level_start", level, 0, context);
        Preferences.SetInt(LevelKey, level);
    }

    /// <summary>
    /// Leaves the stored level alone, so events sent between two levels still count towards the
    /// completed one.
    /// </summary>
    public static void LevelComplete(int level, string context) => SendEvent("level_complete", level, 0, context);

    public static void LevelFail(int level, string context) => SendEvent("level_fail", level, 0, context);

    public static void StageStart(int level, int stage, string context)
    {
        SendEvent("stage_start", level, stage, context);
        Preferences.SetInt(StageKey, stage);
    }

    public static void StageComplete(int level, int stage, string context) => SendEvent("stage_complete", level, stage, context);

    public static void StageFail(int level, int stage, string context) => SendEvent("stage_fail", level, stage, context);

    public static void SoftIncome(int amount, int total, string place) => SendFlow("soft_income", amount, total, place);

    public static void SoftOutcome(int amount, int total, string place) => SendFlow("soft_outcome", amount, total, place);

    public static void HardIncome(int amount, int total, string place) => SendFlow("hard_income", amount, total, place);

    public static void HardOutcome(int amount, int total, string place) => SendFlow("hard_outcome", amount, total, place);

    public static void ProgressionStart(string world, string stage, int seq) =>
        SendEvent("progression_start", JsonSerializer.Serialize(new { world, stage, seq }));

    public static void ProgressionFailed(string world, string stage, int seq) =>
        SendEvent("progression_failed", JsonSerializer.Serialize(new { world, stage, seq }));

    public static void ProgressionCompleted(string world, string stage, int seq, int duration) =>
        SendEvent("progression_completed", JsonSerializer.Serialize(new { world, stage, seq, duration }));

    /// <summary>
    /// Asks for the availability at the moment of the call: "rew_pre" means that an advert could be
    /// shown, "rew_nofill" that none could.
    /// </summary>
    public static void RewardedButtonActive(string placement) =>
        SendEvent(VantrelAds.RewardedAvailable(placement) ? "rew_pre" : "rew_nofill", placement);

    /// <summary>
    /// The parameters' names become the names in the JSON, so renaming one changes the event. An
    /// amount of 10, a total of 50 and the place "chest" give
    /// {"amount":10,"total":50,"place":"chest"}.
    /// </summary>
    private static void SendFlow(string eventName, int amount, int total, string place) =>
        SendEvent(eventName, JsonSerializer.Serialize(new { amount, total, place }));

    /// <summary>
    /// The context holds just the app, so the placement goes into the name, as in "promo_show at
    /// shop". The parameter is spelt the way the JSON needs it.
    /// </summary>
    private static void SendPromo(string eventName, string promo_target_app_name, string placement) =>
        SendEvent($"{eventName} at {placement}", JsonSerializer.Serialize(new { promo_target_app_name }));
}
