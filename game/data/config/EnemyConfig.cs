namespace Game.Config;

/// <summary>What all enemies share. Distances are metres, times seconds.</summary>
[Authored]
public sealed class EnemyConfig : Asset, IChecked
{
    public required GeneralEnemyBlock General { get; set; }
    public required EnemyOverlapConfig Overlap { get; set; }
    public required EnemyTargetDeterminationConfig TargetDetermination { get; set; }
    public required EnemyDamageReceiveConfig EnemyDamageReceive { get; set; }
    public required EnemyDeathConfig EnemyDeath { get; set; }
    public required EnemyPredictorConfig Predictor { get; set; }
    public required EnemyDamageVisualizingConfig DamageVisualizing { get; set; }
    public required EnemyHealthBarConfig HealthBar { get; set; }
    public required EnemyTileConfig Tile { get; set; }
    public required EnemyMotionBlock Motion { get; set; }

    void IChecked.Check(ContentCheck check)
    {
        check.IsAbove0(DamageVisualizing.QueueCapacity, "no damage can be shown");
        check.That(EnemyDeath.DeathDisappearDelay >= EnemyDeath.DeathUndergroundDelay + EnemyDeath.DeathUndergroundDuration,
            "EnemyDeath.DeathDisappearDelay", "has to be as long as the delay and the duration of sinking together, or bodies vanish on their way.");
    }
}

/// <param name="EnemiesContainer">One enemy of each type, which stands for all of them where a wave is announced.</param>
public record struct GeneralEnemyBlock(LayerMask EnemyLayer, List<EnemyData> EnemiesContainer)
{
    public readonly EnemyData? GetEnemyBy(EnemyType enemy) => EnemiesContainer.Find(data => data.Type == enemy);
}

/// <param name="Layer">Of characters that an enemy chases.</param>
public record struct EnemyOverlapConfig(LayerMask Layer);

/// <param name="DeterminationLayer">Of fences and gates.</param>
public record struct EnemyTargetDeterminationConfig(LayerMask DeterminationLayer);

/// <summary>A hit makes an enemy flash and slows it down.</summary>
/// <param name="DamageSpeedCoef">Multiplies its speed for the time of <c>DamageDelay</c>.</param>
public record struct EnemyDamageReceiveConfig(
    float DamageDelay,
    float DamageSpeedCoef,
    float HighlightIntension,
    float HighlightDuration,
    Ease HighlightCurve);

/// <param name="DeathDisappearDelay">From the death to the pool: it has to have sunk by then.</param>
public record struct EnemyDeathConfig(
    float DeathDisappearDelay,
    float DeathUndergroundOffset,
    float DeathUndergroundDuration,
    float DeathUndergroundDelay,
    Ease DeathUndergroundCurve);

/// <summary>Looks ahead for obstacles and fences.</summary>
public record struct EnemyPredictorConfig(
    LayerMask PredictionLayer,
    LayerMask FencePredictionLayer,
    float FencePredictionRadius,
    Vector3 Offset,
    float Distance);

/// <summary>The floating damage numbers over enemies.</summary>
/// <param name="QueueCapacity">How many can be seen at once.</param>
/// <param name="StartRotationRange">Degrees to either side.</param>
/// <param name="StartXOffset">Range in canvas units.</param>
public record struct EnemyDamageVisualizingConfig(
    DamageVisualizer DamageVisualizerPrefab,
    int QueueCapacity,
    float DefaultScale,
    float DefaultCritScale,
    Color MessageDefaultColor,
    Color MessageCritColor,
    float StartRotationRange,
    float StartScaleCoef,
    float CritScaleCoef,
    Vector2 StartXOffset,
    Vector2 StartYOffset,
    float AnimationDuration,
    float CritAnimationDuration,
    Ease AnimationCurve,
    Ease CritAnimationCurve,
    Turning AnimationRotationMode,
    float DisappearDuration,
    Ease DisappearCurve);

/// <summary>All health bars. The bright part falls first, and the lost part follows.</summary>
public record struct EnemyHealthBarConfig(
    float HealthUpdateDuration,
    Ease HealthUpdateCurve,
    float DamageUpdateDelay,
    float DamageUpdateDuration,
    Ease DamageUpdateCurve);

/// <summary>The mark on the ground under an enemy that is noticed or aimed at. It turns, and jumps when it is hit.</summary>
public record struct EnemyTileConfig(
    float NoticeRotationAroundDuration,
    float TargetRotationAroundDuration,
    Ease RotationAroundCurve,
    float BouncePower,
    float BounceDuration,
    Ease BounceCurve,
    float HitPower,
    float HitDuration,
    Ease HitCurve);

/// <param name="AwaitZOffset">From its target to the place where it waits for room.</param>
/// <param name="AwaitXRangeOffset">To either side of that place.</param>
public record struct EnemyMotionBlock(
    float TargetRotationDuration,
    Ease TargetRotationCurve,
    float AwaitZOffset,
    float AwaitXRangeOffset);
