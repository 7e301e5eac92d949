namespace Game.Entity;

/// <summary>The freezer: a ray that hurts one enemy and slows all around it.</summary>
public sealed class FreezerTurretController : BaseTurretController<FreezerTurretModel, FreezerTurretView>;

public sealed class FreezerTurretModel : TurretModel<FreezerTurretData>
{
    public FreezerTurretData FreezerData => Data;
}

public abstract class FreezerTurretView : TurretView<FreezerTurretModel>;
