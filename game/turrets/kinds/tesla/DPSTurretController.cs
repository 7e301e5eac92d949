namespace Game.Entity;

/// <summary>The tesla coil: strikes every enemy within its zone.</summary>
public sealed class DPSTurretController : BaseZoneTurretController<DPSTurretModel, DPSTurretView>;

public abstract class DPSTurretView : TurretView<DPSTurretModel>;
