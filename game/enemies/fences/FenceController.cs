namespace Game.Entity;

/// <summary>How much of a fence is left.</summary>
public enum DestructionPreset { Full, Medium, Strongly, FullDestructed }

/// <summary>
/// A section of the fence round the yard. Enemies climb it, and people have to go round. Each wave leaves less of
/// it; the last one of a territory lets it sink into the ground.
/// </summary>
public sealed class FenceController : BaseController<FenceModel, FenceView>
{
    /// <summary>Shows a stage of damage without effects or sounds.</summary>
    public void InitPreset(DestructionPreset preset) => model.CallPresetInitEvent(preset);

    /// <summary>Changes to a stage of damage, with its effects and sounds.</summary>
    public void SetPreset(DestructionPreset preset) => model.CallPresetSetEvent(preset);

    public void FullDestruct() => model.CallFullDestructEvent();

    /// <summary>Opens the way without a change to be seen.</summary>
    public void Rescan() => model.CallRescanEvent();

    /// <summary>Stands again. A fence that has been hidden must be activated before, or its views don't hear of it.</summary>
    public void Restore() => model.CallRestoredEvent();

    protected override void OnControllerEnable()
    {
        base.OnControllerEnable();
        model.OnDisappeared += Deactivate;
    }

    protected override void OnControllerDisable()
    {
        base.OnControllerDisable();
        model.OnDisappeared -= Deactivate;
    }
}

public abstract class FenceView : Initiable<FenceModel>;
