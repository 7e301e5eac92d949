namespace Game.Entity;

/// <summary>The gas launcher: a grenade spreads a cloud, and rockets light it.</summary>
public sealed class GasLauncherController : BaseTurretController<GasLauncherTurretModel, GasLauncherTurretView>;

public abstract class GasLauncherTurretView : TurretView<GasLauncherTurretModel>;
