/*
 * Shows the raid offer while the player stands in the pad's trigger, through events that carry the
 * button's anchor and its callback. Entering raises the show event only in free play; leaving
 * raises the hide event. A press hides the offer and hands the start of the next raid to the
 * cutscene controller.
 */
using Game.Events;
using Game.NPCs;

namespace Game.Core;

/// <summary>The pad at home from which raids start. It offers none while a wave is on.</summary>
public sealed class RaidLoaderController : Component
{
    [Authored, FillsItself] private readonly InteractionTrigger interactionTrigger = null!;
    [Authored] private readonly Transform uiAnchor = null!;
    [Authored] private readonly Transform _helicopterPoint = null!;

    [Inject] private readonly RaidProgressHandler raidProgressHandler = null!;
    [Inject] private readonly ExpeditionStartCutsceneController _cutsceneController = null!;
    [Inject] private readonly LevelSMController _level = null!;

    private Listeners _listeners = null!;

    /// <summary>
    /// Free play is tested only on entry, so a player already on the pad when a defence ends needs
    /// the trigger refreshed to get the offer.
    /// </summary>
    protected override void OnCreate() => _listeners = new Listeners().On<WaveEvents.OnLevelDefenceExit>(_ => interactionTrigger.Refresh());

    protected override void OnEnable()
    {
        interactionTrigger.OnEnter += ShowOffer;
        interactionTrigger.OnExit += HideOffer;
        _listeners.Add();
    }

    protected override void OnDisable()
    {
        interactionTrigger.OnEnter -= ShowOffer;
        interactionTrigger.OnExit -= HideOffer;
        _listeners.Remove();
    }

    private static void HideOffer() => EventHolder<RaidEvents.RaidLoader.OnHideUI>.CallEvent(new());

    private void ShowOffer()
    {
        if (_level.IsFreePlay)
            EventHolder<RaidEvents.RaidLoader.OnShowUI>.CallEvent(new(uiAnchor, OnStartLoadRaid));
    }

    private void OnStartLoadRaid()
    {
        HideOffer();
        // LoadNextRaid is passed on, not called here: the raid is saved as begun only when that
        // callback runs.
        _cutsceneController.Initialize(_helicopterPoint, raidProgressHandler.LoadNextRaid);
    }
}
