/*
 * Decides when the tool's boost is offered, while the base class runs the pause, the offer and the
 * countdown. Nearly every path leads to Arm, which announces that no boost is active and begins a
 * pause unless a wave is on. The pause ends in the offer, a taken offer in a boost, and its end in
 * Arm again.
 */
using Game.Events;

namespace Game.UI;

/// <summary>Offers the tool's boost outside of waves, again and again.</summary>
public sealed class ToolMultiplierInGameView : BoostOfferInGameView
{
    private bool _isInWave;

    protected override bool IsOwnedForGood => PurchasesSaveHandler.IsToolDamage;

    protected override bool IsFirstUse => GeneralSaveHandler.IsFirstToolMultiply;

    protected override int SecondsLeft
    {
        get => GeneralSaveHandler.GetToolMultiplyDuration;
        set => GeneralSaveHandler.SetToolMultiplyDuration(value);
    }

    protected override int PauseSeconds => Vantrel.remoteConfig.ToolMultiplierShowDelay;

    protected override int BoostSeconds => Perks.ModifyToolBoostTimeByPerks(Vantrel.remoteConfig.ToolMultiplyEffectDuration);

    protected override int Factor => Vantrel.remoteConfig.ToolMultiplyValue;

    protected override string Placement => VantrelConfig.REW_TOOL_MULTIPLIER;

    protected override Sprite? Icon =>
        GameConfig.Instance.Tool.ToolLevelContainer.TryGetBestToolUpTo(CharacterSaveHandler.ToolLevel, out var tool) ? tool.Icon : null;

    public override void OnSubscribeEvents()
    {
        Model.OnToolActivate += Arm;
        // StopAll also ends a running boost, without OnBoostOver, so CompleteToolMultiply is not
        // raised until Arm next gets past its guard.
        Model.OnToolDeactivate += StopAll;
    }

    public override void OnUnsubscribeEvents()
    {
        Model.OnToolActivate -= Arm;
        Model.OnToolDeactivate -= StopAll;
    }

    protected override Listeners CreateListeners() => new Listeners()
        .On<WaveEvents.OnLevelDefenceEnter>(_ => OnWaveBegin())
        .On<WaveEvents.OnLevelDefenceExit>(_ => OnWaveEnd())
        .On<LevelEvents.OnRestartComplete>(_ => Arm())
        .On<LevelEvents.OnReviveComplete>(_ => Withdraw())
        .On<TaskEvents.Task.OnToolUpgraded>(_ => RefreshIcons())
        .On<PurchasesEvents.OnToolDamagePurchase>(_ => OnBoughtForGood());

    protected override void RaiseStart() => EventHolder<CharacterEvents.StartToolMultiply>.CallEvent(new());

    protected override void OnFirstShow() => Arm();

    /// <summary>
    /// The base class hides the progress badge before this call. Otherwise Arm would still see a
    /// running boost and return.
    /// </summary>
    protected override void OnBoostOver() => Arm();

    private void OnWaveBegin()
    {
        _isInWave = true;
        Withdraw();
    }

    private void OnWaveEnd()
    {
        // Cleared before Arm, which would otherwise skip the pause.
        _isInWave = false;
        Arm();
    }

    private void Arm()
    {
        // The model's events stay subscribed after the purchase, so Arm can still be called then
        // and has to check the ownership itself.
        if (IsBoostRunning || IsOwnedForGood)
            return;

        // Also raised when no boost came before, as on the first show.
        EventHolder<CharacterEvents.CompleteToolMultiply>.CallEvent(new());

        // A boost may run out in a wave. Then the pause begins after it.
        if (!_isInWave)
            BeginPause();
    }
}
