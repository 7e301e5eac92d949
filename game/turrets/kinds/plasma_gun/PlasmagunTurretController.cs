namespace Game.Entity;

/// <summary>The plasma gun: slow, heavy balls that splash.</summary>
public sealed class PlasmagunTurretController : BaseTurretController<PlasmagunTurretModel, PlasmagunTurretView>;

public sealed class PlasmagunTurretModel : TurretModel<PlasmagunTurretData>;

public abstract class PlasmagunTurretView : TurretView<PlasmagunTurretModel>;
