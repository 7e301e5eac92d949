namespace Game.Entity;

/// <summary>Shows a pooled flash at the muzzle for each shot.</summary>
public sealed class VFXMuzzleView : GeneralTurretView
{
    [Authored] private readonly ParticleSystem _muzzleFXPrefab = null!;
    [Authored] private readonly Transform _muzzleFXParent = null!;

    public override void OnSubscribeEvents() => Model.OnAttacked += OnAttacked;

    /// <summary>The template has to play by itself, and to be over within its duration.</summary>
    public static void Flash(ParticleSystem template, Transform muzzle)
    {
        var pools = muzzle.Object.World.Pools;
        pools.GiveBack(pools.Take(template, muzzle.Position, muzzle.Rotation, muzzle), template.Duration);
    }

    private void OnAttacked() => Flash(_muzzleFXPrefab, _muzzleFXParent);
}
