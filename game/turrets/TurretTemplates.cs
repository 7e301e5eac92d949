/*
 * Goes through each kind of turret in the content and compares its template with its levels,
 * reporting what doesn't match. The template supplies the first magazine and the reload view, the
 * levels supply capacity, waste and search radius, and BulletOf finds the bullet whose flight has
 * to cover that radius.
 */
namespace Game.Entity;

/// <summary>Refuses turrets whose template and levels don't fit together, which would show only as a turret that fights badly.</summary>
internal sealed class TurretTemplates : IContentRule
{
    public void Check(AllContent content, ContentCheck check)
    {
        foreach (var kind in content.Assets<BaseTurretData>())
        {
            // Skips a kind whose turret is no such template or has no initial data, as there is
            // nothing to compare its levels with.
            if (kind.GetTurret() is not ITurretTemplate { InitialData: { } initial } template)
                continue;

            var reload = ((Component)template).Get<BaseReloadTurretView>();

            if (reload is null && initial is not BoostTurretData)
                check.Report(kind, "Turret", $"has neither {nameof(AmmoReloadTurretView)} nor {nameof(PowerReloadTurretView)}, so it never ends a reload.");

            foreach (var level in kind.Levels)
            {
                // A level's data replaces the values but not the ammunition: with 30 in the
                // template and 40 in the level, a new turret would start with 30 of 40.
                if (level.Reload.AmmoCapacity != initial.Reload.AmmoCapacity)
                    check.Report(level, "Reload.AmmoCapacity", $"has to be {initial.Reload.AmmoCapacity}: a new turret fills its magazine from {initial.Name}.");

                if (reload is PowerReloadTurretView && level.Reload.AmmoWasteCount <= 0)
                    check.Report(level, "Reload.AmmoWasteCount", "has to be above 0, or the turret never runs empty.");

                // With a radius of 12 and a flight of 10, a target caught at 11 metres would be
                // out of reach. The authored radius counts here, without the perks that Range
                // applies, and a level for which BulletOf finds no bullet passes.
                if (BulletOf(level, content) is { } bullet && bullet.Distance < level.Overlap.OverlapRadius)
                    check.Report(level, "Overlap.OverlapRadius", $"is more than the {bullet.Distance} metres that its bullet flies.");
            }
        }
    }

    /// <summary>The bullet of a level whose shots fly straight ahead.</summary>
    private static BaseContactBulletController? BulletOf(GeneralTurretData level, AllContent content) => level switch
    {
        MachinegunTurretData own => own.Machinegun.BulletPrefab,
        PlasmagunTurretData own => own.Plasmagun.BulletPrefab,
        RocketLauncherTurretData own => own.RocketLauncher.BulletPrefab,
        BalistaTurretData own => own.Balista.BulletPrefab,
        ColtTurretData { Colt.BulletType: BulletType.Colt } => content.Assets<ColtBulletPoolData>().Select(pool => pool.Spawnable).FirstOrDefault(),
        _ => null,
    };
}
