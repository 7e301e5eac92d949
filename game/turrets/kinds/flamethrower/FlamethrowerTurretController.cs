namespace Game.Entity;

/// <summary>The flamethrower: hurts all enemies in its flame, and leaves them burning.</summary>
public sealed class FlamethrowerTurretController : BaseTurretController<FlamethrowerTurretModel, FlamethrowerTurretView>;

public sealed class FlamethrowerTurretModel : TurretModel<FlamethrowerTurretData>
{
    public FlamethrowerTurretData FlamethrowerData => Data;
}

public abstract class FlamethrowerTurretView : TurretView<FlamethrowerTurretModel>;
