/*
 * Offers the way home while the player stands in the exit's trigger, and ends the raid as soon as
 * the offered button is pressed. The show event carries the callback, so whoever shows the button
 * needs no link to this component.
 */
using Game.Events;

namespace Game.Core;

/// <summary>The exit of a raid: the player goes home at once, with what he carries.</summary>
public sealed class RaidUnloaderController : Component
{
    [Authored, FillsItself] private readonly InteractionTrigger interactionTrigger = null!;
    [Authored] private readonly Transform uiAnchor = null!;

    [Inject] private readonly RaidProgressHandler raidProgressHandler = null!;

    protected override void OnEnable()
    {
        interactionTrigger.OnEnter += ShowOffer;
        interactionTrigger.OnExit += HideOffer;
    }

    protected override void OnDisable()
    {
        interactionTrigger.OnEnter -= ShowOffer;
        interactionTrigger.OnExit -= HideOffer;
    }

    private static void HideOffer() => EventHolder<RaidEvents.RaidUnloader.OnHideUI>.CallEvent(new());

    private void ShowOffer() => EventHolder<RaidEvents.RaidUnloader.OnShowUI>.CallEvent(new(uiAnchor, OnStartUnloadRaid));

    private void OnStartUnloadRaid()
    {
        // Ends the raid without a reward, so no rescued people are added to the wallet here.
        raidProgressHandler.UnloadCurrentRaid();
        HideOffer();
    }
}
