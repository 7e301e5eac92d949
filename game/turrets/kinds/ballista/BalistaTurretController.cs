namespace Game.Entity;

/// <summary>The ballista: bolts that leave an electric field.</summary>
public sealed class BalistaTurretController : BaseTurretController<BalistaTurretModel, BalistaTurretView>;

public sealed class BalistaTurretModel : TurretModel<BalistaTurretData>;

public abstract class BalistaTurretView : TurretView<BalistaTurretModel>;
