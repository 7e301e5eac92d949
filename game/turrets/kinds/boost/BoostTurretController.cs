namespace Game.Entity;

/// <summary>The boost station: strengthens the player and weakens the enemies within its zone.</summary>
public sealed class BoostTurretController : BaseZoneTurretController<BoostTurretModel, BoostTurretView>;

public abstract class BoostTurretView : TurretView<BoostTurretModel>;
