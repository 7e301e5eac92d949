namespace Game.Entity;

/// <summary>Draws the freezer's ray to its hit point, and stretches the snow from the muzzle along it.</summary>
public sealed class VFXFreezerView : BaseBeamTurretView
{
    protected override bool ClearsParticles => false;

    protected override void OnHitPoint(Vector3 point)
    {
        var freezer = ((FreezerTurretModel)Model).FreezerData.Freezer;
        var share = EndAt(point + freezer.LazerPointOffset) / freezer.RayLength;
        var width = share < freezer.RayWidthCoef ? freezer.RayWidthCoef + share : freezer.RayScale;
        _muzzleVFX.Transform.LocalScale = new Vector3(width, width, share * freezer.RayScale);
    }
}
