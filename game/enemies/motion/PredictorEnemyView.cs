using System.Diagnostics.CodeAnalysis;

namespace Game.Entity;

/// <summary>Looks for the fence between the enemy and the yard, and for what a dying enemy would fall against.</summary>
public sealed class PredictorEnemyView : GeneralEnemyView
{
    /// <summary>Places where only guards live have none.</summary>
    [Inject] private readonly TerritoryContainer? _territoryContainer;

    private static EnemyPredictorConfig Settings => GameConfig.Instance.Enemy.Predictor;

    public override void OnSubscribeEvents()
    {
        Model.OnFenceScan += OnFenceScan;
        Model.OnMotionToFence += OnMotionToFence;
        Model.IsObstacleAhead = IsObstacleAhead;
    }

    private void OnFenceScan()
    {
        // When every territory is free, there is no attack to take part in.
        if (!TryGetTerritory(out var territory))
            return;

        if (FindFence(territory, out _))
            Model.CallFenceExistEvent();
        else
            Model.CallFenceNotExistEvent();
    }

    private void OnMotionToFence()
    {
        if (TryGetTerritory(out var territory) && FindFence(territory, out var fence))
            Model.CallMoveToEvent(fence.Point);
    }

    private bool TryGetTerritory([NotNullWhen(true)] out Territory? territory)
    {
        territory = null;
        return _territoryContainer?.TryGetTerritoryBy(TerritorySaveHandler.TerritoryIndex, out territory) == true;
    }

    /// <summary>Only straight ahead, and no farther than the tile where the wave was started.</summary>
    private bool FindFence(Territory territory, out RayHit fence)
    {
        fence = default;

        if (!territory.StartWaveTile.IsAlive())
        {
            World.Log.Error($"{territory} has no tile to start a wave, so its enemies don't look for fences. Set startWaveTile.");
            return false;
        }

        var (settings, eyes) = (Settings, Transform.Position + Settings.Offset);

        return World.Physics.SphereCast(
            eyes,
            settings.FencePredictionRadius,
            Transform.Forward,
            Vector3.Distance(eyes, territory.StartWaveTile.Position),
            settings.FencePredictionLayer,
            out fence);
    }

    private bool IsObstacleAhead()
    {
        var settings = Settings;
        return World.Physics.Ray(Transform.Position + settings.Offset, Transform.Forward, settings.Distance, settings.PredictionLayer, out _);
    }
}
