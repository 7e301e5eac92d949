namespace Game.Entity;

/// <summary>The machine gun: quick bullets at the nearest enemy.</summary>
public sealed class MachinegunTurretController : BaseTurretController<MachinegunTurretModel, MachinegunTurretView>;

public sealed class MachinegunTurretModel : TurretModel<MachinegunTurretData>
{
    public MachinegunTurretData MachinegunData => Data;
}

public abstract class MachinegunTurretView : TurretView<MachinegunTurretModel>;
