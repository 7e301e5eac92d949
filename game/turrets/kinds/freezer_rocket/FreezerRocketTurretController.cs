namespace Game.Entity;

/// <summary>The freezer rocket: keeps one fixed place icy, with or without enemies.</summary>
public sealed class FreezerRocketTurretController : BaseTurretController<FreezerRocketTurretModel, FreezerRocketTurretView>;

public sealed class FreezerRocketTurretModel : TurretModel<FreezerRocketTurretData>
{
    public FreezerRocketTurretData FreezerRocketData => Data;
}

public abstract class FreezerRocketTurretView : TurretView<FreezerRocketTurretModel>;
