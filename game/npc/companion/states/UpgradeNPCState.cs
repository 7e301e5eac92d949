/*
 * Runs a training from its start, or from its saved remainder, to the claim. Enter subscribes, and
 * InitializeTimer then starts the timer or, if StartTimer gives none, completes at once.
 * Completion is saved, and from then on ShowClaim shows or hides the claim as the player and the
 * game mode change. OnClaimPress hands over the new level and leaves for idle.
 */
using Game.Events;
using Game.UI;

namespace Game.NPCs;

/// <summary>Trains until his timer ends, and gets the new level when the player claims it.</summary>
public sealed class UpgradeNPCState(NPCModel model, NPCSceneManager npcManager, IPerkBonusProvider perkBonusProvider, NPCInspector inspector)
    : BaseTimerNPCState<NPCModel>(model, npcManager, inspector.RecoveryTimerNPCCanvas)
{
    public override void Enter()
    {
        base.Enter();
        timerCanvas.OnClaimPress += OnClaimPress;
        model.OnCharacterEnter += ShowClaim;
        model.OnCharacterExit += ShowClaim;
        model.OnIdleGameMode += ShowClaim;
        model.OnWaveGameMode += ShowClaim;
        // Comes last because it may switch state or complete at once, and Exit then has to find
        // the handlers in place.
        InitializeTimer();
    }

    public override void Exit()
    {
        base.Exit();
        timerCanvas.OnClaimPress -= OnClaimPress;
        model.OnCharacterEnter -= ShowClaim;
        model.OnCharacterExit -= ShowClaim;
        model.OnIdleGameMode -= ShowClaim;
        model.OnWaveGameMode -= ShowClaim;
    }

    protected override void OnAdvPress() => AdvPress(VantrelConfig.REW_NPC_UPGRADE);

    protected override void SaveSecondsLeft(int seconds) => Saves.SaveUpgradeUpdate(ID, seconds);

    protected override void OnTimerComplete()
    {
        // ShowClaim reads the saved state, so the save has to come first.
        Saves.SaveAsUpgraded(ID);
        ShowClaim();
        EventHolder<NPCEvents.OnTrainingUpdate>.CallEvent(new(ID));
    }

    private void InitializeTimer()
    {
        // Without a next level there is nothing to train for, so he goes on guard before the
        // upgrade start event is raised.
        if (!TryGetNextUpgradeData(Saves, out var next))
        {
            model.CallStateSwitchEvent(NPCState.Guard);
            return;
        }

        model.CallUpgradeStartEvent();
        var saved = Saves.GetSavedNPCBy(ID)!;
        // UpgradeComplete counts as resumed too, so a training that ended unclaimed passes on its
        // saved seconds and not null.
        var isResumed = saved.State is NPCSaveHandler.NPCState.Upgrade or NPCSaveHandler.NPCState.UpgradeComplete;

        // A player who has just paid stands here, and sees the skip buttons at once.
        if (StartTimer(next.Data.UpgradeTimer, isResumed ? saved.SecondsLeft : null) is not { } timer)
        {
            // OnTimerComplete raises the training update itself, so this path returns before the
            // call below.
            OnTimerComplete();
            return;
        }

        timerCanvas.ActivateAndInitialize(model.NPCData.Icon, timer, NPCTimer.Upgrade, inspector.UpgradeAnchorUI, isAdvShow: !isResumed);
        EventHolder<NPCEvents.OnTrainingUpdate>.CallEvent(new(ID));
    }

    /// <summary>In a wave the claim would cover the fight, so only a player who stands near sees it then.</summary>
    private void ShowClaim()
    {
        // Four events lead here, also while the training still runs, so it returns early then. A
        // missing save gives null and returns as well.
        if (Saves.GetSavedNPCBy(ID)?.State != NPCSaveHandler.NPCState.UpgradeComplete)
            return;

        if (model.IsIdleGameMode || model.IsCharacterNear)
            timerCanvas.ActivateAndInitializeClaimMode(model.NPCData.Icon, inspector.UpgradeAnchorUI);
        else
            timerCanvas.Deactivate();
    }

    private void OnClaimPress()
    {
        timerCanvas.Deactivate();

        if (TryGetNextUpgradeData(Saves, out var next))
        {
            var gain = perkBonusProvider.ModifyNPCPowerByPerks(next.Data.Power) - model.UpgradeData.Power;
            CharacterSaveHandler.AddCharacterPower(gain, panelShowDelay: 0);
            model.CallUpgradeEvent(next.Data);
        }

        // Runs even if no next level was found, so a claim leads to idle either way.
        npcManager.UpgradeNPCBy(model.NPCData);
        model.CallUpgradeCompleteEvent();
        model.CallStateSwitchEvent(NPCState.Idle);
    }
}
