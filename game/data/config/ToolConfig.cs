namespace Game.Config;

/// <summary>The gathering tool: its levels, and how it shows itself.</summary>
[Authored]
public sealed class ToolConfig : Asset, IChecked
{
    public required ToolLevelContainer ToolLevelContainer { get; set; }
    public required ToolAnimationBlock Animation { get; set; }
    public required ToolHighlightBlock Highlight { get; set; }
    public required ToolUIBlock UI { get; set; }
    public required ToolRewardBlock ToolReward { get; set; }

    void IChecked.Check(ContentCheck check) => check.HasAllLevels(ToolLevelContainer.Levels, nameof(ToolLevelContainer));
}

/// <param name="BackScale">On the character's back it is smaller than in his hand.</param>
public record struct ToolAnimationBlock(float BackScale, float SpawnDuration, Ease SpawnCurve);

public record struct ToolHighlightBlock(Color HighlightColor, float HighlightIntension, float HighlightDuration, Ease HighlightCurve);

public record struct ToolUIBlock(Sprite UpgradableButton, Sprite UnupgradableButton);

/// <summary>The badge of the double harvest: it breathes, and now and then it shakes while a shine passes over it.</summary>
/// <param name="ShakeStrength">In degrees.</param>
/// <param name="LineMotionDiapason">The shine starts and ends so far from the middle.</param>
public record struct ToolRewardBlock(
    float BreathingScale,
    float BreathingDuration,
    Ease BreathingCurve,
    float ShakeDelay,
    float ShakeDuration,
    float ShakeStrength,
    int ShakeVibrato,
    float LineMotionDiapason,
    float LineMotionDuration,
    Ease LineMotionCurve);
