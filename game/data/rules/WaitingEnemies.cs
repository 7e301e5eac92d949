/*
 * Checks the layer masks in the game's assets against the one layer where enemies wait for their
 * attack. Check looks the layer up once, then goes through the kinds of asset that name a layer
 * for enemies or targets and hands each mask to the local function MustSpare, which reports the
 * owner if the layer is in it. Territories are judged the other way round: their mask has to hold
 * the layer.
 */
namespace Game.Data;

/// <summary>
/// Enemies that wait for their attack stand on a layer of their own. Nothing may hit them there: one that dies before the attack
/// isn't counted, and then it can't be won.
/// </summary>
internal sealed class WaitingEnemies : IContentRule
{
    private const string Layer = "AwaitEnemy";

    public void Check(AllContent content, ContentCheck check)
    {
        // Without a layer of this name there is nothing to compare, so the whole rule passes in
        // silence.
        if (content.World.Layers.Find(Layer) is not { } waiting)
            return;

        foreach (var config in content.Assets<EnemyConfig>())
            MustSpare(config, config.General.EnemyLayer, "General.EnemyLayer");

        foreach (var config in content.Assets<CharacterConfig>())
            MustSpare(config, config.Overlap.Layer, "Overlap.Layer");

        foreach (var turret in content.Assets<GeneralTurretData>())
            MustSpare(turret, turret.Overlap.TargetLayer, "Overlap.TargetLayer");

        foreach (var laser in content.Assets<LazerTurretData>())
            MustSpare(laser, laser.Lazer.TargetLayer, "Lazer.TargetLayer");

        foreach (var freezer in content.Assets<FreezerTurretData>())
            MustSpare(freezer, freezer.Freezer.TargetLayer, "Freezer.TargetLayer");

        foreach (var shell in content.Assets<BallisticBulletData>())
            MustSpare(shell, shell.DamageLayer, "DamageLayer");

        foreach (var missile in content.Assets<MissileBulletData>())
            MustSpare(missile, missile.DamageLayer, "DamageLayer");

        foreach (var config in content.Assets<TerritoryConfig>())
        {
            if (!config.EnemyLayer.Contains(waiting))
                check.Report(config, "EnemyLayer", $"has to contain {Layer}, or new enemies appear inside those that wait.");
        }

        // The field name serves only the report, so it has to be kept in step with the mask that
        // is passed beside it.
        void MustSpare(Asset owner, LayerMask mask, string field)
        {
            if (mask.Contains(waiting))
                check.Report(owner, field, $"must not contain {Layer}: an attack can't be won if somebody dies before it begins.");
        }
    }
}
