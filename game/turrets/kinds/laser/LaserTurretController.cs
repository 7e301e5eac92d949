namespace Game.Entity;

/// <summary>The laser: a beam that hurts every enemy on its line.</summary>
public sealed class LaserTurretController : BaseTurretController<LazerTurretModel, LazerTurretView>;

public sealed class LazerTurretModel : TurretModel<LazerTurretData>
{
    public LazerTurretData LazerData => Data;
}

public abstract class LazerTurretView : TurretView<LazerTurretModel>;
