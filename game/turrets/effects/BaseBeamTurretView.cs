namespace Game.Entity;

/// <summary>Draws a beam while the turret attacks, with one effect at the muzzle and one where the beam ends.</summary>
public abstract class BaseBeamTurretView : GeneralTurretView
{
    [Authored, FillsItself] protected readonly List<TurretLazerVFX> _turretLazer = [];
    [Authored] protected readonly ParticleSystem _muzzleVFX = null!;
    [Authored] private readonly ParticleSystem _turretHitVFX = null!;

    /// <summary>The next hit point starts the hit effect. False between attacks, when a late hit point must not.</summary>
    private bool _awaitsHit;

    /// <summary>The particles vanish with the beam, instead of fading.</summary>
    protected abstract bool ClearsParticles { get; }

    public override void OnInitializing()
    {
        foreach (var line in _turretLazer)
        {
            line.Init();
            line.Deactivate();
        }
    }

    public override void OnSubscribeEvents()
    {
        Model.OnAttackStart += OnAttackStart;
        Model.OnAttackOver += OnAttackOver;
        Model.OnHitPoint += OnHitPoint;
    }

    protected abstract void OnHitPoint(Vector3 point);

    /// <summary>Ends all lines at a point of the world, and returns their length in metres.</summary>
    protected float EndAt(Vector3 point)
    {
        var end = _turretLazer.Count == 0 ? Vector3.Zero : _turretLazer[0].ConvertToLocalWorld(point);

        foreach (var line in _turretLazer)
            line.UpdateLaser(end);

        _turretHitVFX.Transform.Position = point;

        if (_awaitsHit)
            _turretHitVFX.Play();

        _awaitsHit = false;
        return end.Z;
    }

    private void OnAttackStart()
    {
        _awaitsHit = true;
        _muzzleVFX.Play();

        foreach (var line in _turretLazer)
        {
            line.Activate();
            line.Appear();
        }
    }

    private void OnAttackOver()
    {
        _awaitsHit = false;
        _muzzleVFX.Stop(ClearsParticles);
        _turretHitVFX.Stop(ClearsParticles);

        foreach (var line in _turretLazer)
            line.Disappear();
    }
}
