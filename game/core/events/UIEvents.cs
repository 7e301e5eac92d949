/*
 * Carries requests to the interface and reports of presses on it: fades, cinematic mode, messages,
 * the start and restart buttons, and the choice of upgrades. Shop, Traider, NoAds and
 * LevelsRoadmap keep their own press types, so one screen's exit doesn't close another. Where a
 * payload has an OnComplete, the sender continues from there.
 */
namespace Game.Events;

public static class UIEvents
{
    /// <summary>
    /// Blackout moves everything and starts the fade out from OnComplete, so a listener that drops
    /// the callback leaves the screen dark and the input off.
    /// </summary>
    public sealed record OnFadeIn(Action? OnComplete);
    public sealed record OnFadeOut(Action? OnComplete);
    public sealed record OnImmediatelyFadeIn;
    public sealed record OnImmediatelyFadeOut;
    public sealed record OnFadeDisappear(Action? OnComplete);
    public sealed record OnFadeRestore;
    /// <summary>
    /// Without an argument the change is not immediate.
    /// </summary>
    public sealed record OnCinematicModeEnter(bool IsImmediate = false);
    public sealed record OnCinematicModeExit(Action? OnComplete);
    public sealed record OnCutsceneUIActivate;
    public sealed record OnCutsceneUIDeactivate;
    public sealed record OnJoysticHide;
    public sealed record OnInGameEnter;
    public sealed record OnInGameExit;
    public sealed record OnTaskPanelActivate;
    public sealed record OnTaskPanelInteractable;
    public sealed record OnTaskPanelNonInteractable;
    public sealed record OnProtectMessageShow(IReadOnlyList<ZombieGroup> Groups);
    public sealed record OnWaveCompletedMessageShow(int Resources);
    public sealed record OnTurretUpgradeMessageShow(int Level, int PreviousPower, int CurrentPower);
    public sealed record OnNoAds;
    public sealed record OnStartButtonActivate(Transform UIPoint);
    public sealed record OnStartButtonDeactivate;
    public sealed record OnStartButton;
    public sealed record OnRestart;
    public sealed record OnReviev;
    public sealed record OnRestartButton;
    /// <summary>
    /// The same kind of ID is in the preview and the final pick, which lets a listener match all
    /// three.
    /// </summary>
    public sealed record OnUpgradesChoiceSet(int ID, IReadOnlyList<BaseTurretData> Turrets);
    public sealed record OnUpgradePreview(int ID, BaseTurretData Data);
    public sealed record OnUpgradeGet(int ID, BaseTurretData Data);

    public static class Shop
    {
        public sealed record OnEnterPress;
        public sealed record OnExitPress;
        public sealed record OnGemsFocus;
    }

    public static class Traider
    {
        public sealed record OnShowUI(IReadOnlyList<TradeData> trades);
        public sealed record OnHideUI;
        public sealed record OnExitPress;
    }

    public static class NoAds
    {
        public sealed record OnEnterPress;
        public sealed record OnExitPress;
    }

    public static class LevelsRoadmap
    {
        public sealed record OnEnterPress;
        public sealed record OnExitPress;
        public sealed record OnEnter;
        public sealed record OnExit;
    }
}
