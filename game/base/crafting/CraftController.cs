using Game.Events;

namespace Game.Entity;

/// <summary>A crafting station: the player pays for a number of pieces at once, waits or skips, and claims them.</summary>
public sealed class CraftController : StationController<CraftModel, CraftData>, ICraftingStation
{
    [Inject] private readonly ResourcesHandler _resourcesHandler = null!;
    [Inject] private readonly SoundHandler _soundHandler = null!;

    public ResourceData GetResultResource => model.ResultResource;

    protected override string SkipPlacement => VantrelConfig.HTM_JHVE_MFNOK;

    protected override bool HasFreeSkip => false;

    /// <summary>Makes the station pulse, once the camera has come here in search of the station's resource.</summary>
    public void Observe()
    {
        model.CallObserveEvent();
        _soundHandler.PlayHighlight();
    }

    protected override void OnControllerAwake()
    {
        base.OnControllerAwake();
        Listeners.On<CraftEvent.OnTimeSkipRequest>(e => e.OnRequest?.Invoke(model.CallLeftedTimeRequest()));
    }

    protected override void Restore()
    {
        CraftSaveHandler.TryGetProgression(model.CraftData.ID, out var phase);

        if (phase == CraftProgressType.Claim)
            model.CallClaimRestoreEvent();
        else if (phase == CraftProgressType.Upgrade)
            model.CallUpgradeRestoreEvent();

        _resourcesHandler.Add(this);
    }
}
