namespace Game.Entity;

/// <summary>The frost emitter: slows and hurts every enemy within its zone.</summary>
public sealed class FPSTurretController : BaseZoneTurretController<FPSTurretModel, FPSTurretView>;

public sealed class FPSTurretModel : ZoneTurretModel<FPSZoneData>
{
    public FPSZoneData FPSData => Data;
}

public abstract class FPSTurretView : TurretView<FPSTurretModel>;
