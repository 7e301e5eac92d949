namespace Game.Entity;

/// <summary>The keys of all kinds' states. A kind registers only those that it uses.</summary>
public enum TurretState
{
    Idle, Reload, Aim, Attack,
    LazerIdle, LazerAim, LazerAttack,
    FreezerIdle, FreezerAim, FreezerAttack,
    FlamethrowerIdle, FlamethrowerAim, FlamethrowerAttack,
    BallisticIdle, BallisticAim, BallisticAttack,
    ColtIdle, ColtAim, ColtAttack,
    MissileIdle, MissileLauncherAttackPreparation, MissileAttack,
    ZoneIdle, ZoneProcess,
}

public sealed class TurretStateBundle(BaseTurretState state, TurretState type) : StatesBundle<BaseTurretState, TurretState>(state, type);
