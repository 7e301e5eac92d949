namespace Game.Entity;

/// <summary>The missile launcher: a salvo of homing missiles at the largest group.</summary>
public sealed class MissileTurretController : BaseTurretController<MissileTurretModel, MissileTurretView>;

public abstract class MissileTurretView : TurretView<MissileTurretModel>;
