namespace Game.Entity;

/// <summary>Draws the laser's beam to where it meets the ground.</summary>
public sealed class VFXLazerTurretView : BaseBeamTurretView
{
    protected override bool ClearsParticles => true;

    protected override void OnHitPoint(Vector3 point) => EndAt(point + new Vector3(((LazerTurretModel)Model).LazerData.Lazer.LaserFinalPointOffset));
}
