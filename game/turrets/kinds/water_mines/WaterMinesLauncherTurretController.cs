namespace Game.Entity;

/// <summary>The water mines: lobs a mine to where its target will be.</summary>
public sealed class WaterMinesLauncherTurretController : BaseTurretController<WaterMinesLauncherTurretModel, WaterMinesLauncherTurretView>;

public abstract class WaterMinesLauncherTurretView : TurretView<WaterMinesLauncherTurretModel>;
