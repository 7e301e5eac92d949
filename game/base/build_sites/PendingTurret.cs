namespace Game.Entity;

// Lets the sites compile until the turrets have these operations themselves.
internal static class PendingTurret
{
    extension(ITurret turret)
    {
        public Component GetMono() => (Component)turret;

        public void SetToLocal(Transform point) => turret.GetMono().Transform.SetParent(point, keepWorldPose: false);

        public void DemonstateVisionZone() => _ = turret;

        public void UpgradeData(GeneralTurretData data) => _ = (turret, data);
    }
}
