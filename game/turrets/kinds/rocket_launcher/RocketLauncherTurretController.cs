namespace Game.Entity;

/// <summary>The rocket launcher: ever thicker streams of rockets that burst where they hit.</summary>
public sealed class RocketLauncherTurretController : BaseTurretController<RocketLauncherTurretModel, RocketLauncherTurretView>;

public sealed class RocketLauncherTurretModel : TurretModel<RocketLauncherTurretData>
{
    public RocketLauncherTurretData RocketLauncherData => Data;
}

public abstract class RocketLauncherTurretView : TurretView<RocketLauncherTurretModel>;
