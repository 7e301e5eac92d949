namespace Game.Entity;

/// <summary>Plays the jet and the fire on the ground while the flamethrower attacks. Both burn out afterwards.</summary>
public sealed class VFXFlamethrowerView : GeneralTurretView
{
    [Authored] private readonly ParticleSystem _fire = null!;
    [Authored] private readonly ParticleSystem _groundFire = null!;

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStart += OnAttackStart;
        Model.OnAttackOver += OnAttackOver;
    }

    private void OnAttackStart()
    {
        _fire.Play();
        _groundFire.Play();
    }

    private void OnAttackOver()
    {
        _fire.Stop();
        _groundFire.Stop();
    }
}
