namespace Game.Entity;

/// <summary>The gravity well: slows the enemies within its zone and drags them to its centre.</summary>
public sealed class GravityAOETurretController : BaseZoneTurretController<GravityAOETurretModel, GravityAOETurretView>;

public abstract class GravityAOETurretView : TurretView<GravityAOETurretModel>;
