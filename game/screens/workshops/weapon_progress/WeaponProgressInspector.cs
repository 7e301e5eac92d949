namespace Game.UI;

/// <summary>What content decides about the weapon progress screen. Times are seconds from its opening.</summary>
[Authored]
public sealed class WeaponProgressInspector
{
    /// <summary>When the screen begins to fade out.</summary>
    public float LifeTime { get; init; }

    public CanvasGroup AlphaGroup { get; init; } = null!;
    public float AppearDuration { get; init; }
    public Ease AppearCurve { get; init; }

    public Label HeadlineName { get; init; } = null!;
    public Label HeadlineLevel { get; init; } = null!;
    public LocalizationTextFormatObjects LocalizationLevelText { get; init; } = null!;
    public float HeadlinesAnimationDelay { get; init; }
    public LabelPump HeadlinePump { get; init; }

    /// <summary>A place for each slot of the wheel, from -1 to the last cell.</summary>
    public List<CeilPositionPreset> PositionPresets { get; init; } = [];

    public List<UpgradeCell> UpgradeCells { get; init; } = [];
    public float WheelAnimationDelay { get; init; }

    public WeaponProgressBar WeaponProgressBar { get; init; } = null!;
    public float ProgressAnimationDelay { get; init; }

    public DamageComparison Damage { get; init; } = null!;
    public float DamageAnimationDelay { get; init; }
    public DamageComparison.Motion DamageMotion { get; init; }
}

/// <summary>A slot of the wheel.</summary>
public readonly record struct CeilPositionPreset(int Index, float XPositionValue, float ScaleFactorValue);
