namespace Game.Entity;

/// <summary>Plays the flash that sits on the muzzle for each shot.</summary>
public sealed class VFXMachinegunView : MachinegunTurretView
{
    [Authored] private readonly ParticleSystem _muzzleFXPrefab = null!;

    public override void OnSubscribeEvents() => Model.OnAttacked += _muzzleFXPrefab.Play;

    public override void OnUnsubscribeEvents() => Model.OnAttacked -= _muzzleFXPrefab.Play;
}
