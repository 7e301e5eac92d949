namespace Game.Entity;

/// <summary>The colt: salvos of one bullet from each muzzle.</summary>
public sealed class ColtTurretController : BaseTurretController<ColtTurretModel, ColtTurretView>;

public abstract class ColtTurretView : TurretView<ColtTurretModel>;
