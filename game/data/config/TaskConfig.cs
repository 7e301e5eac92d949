namespace Game.Config;

/// <summary>How the game points to what there is to do.</summary>
[Authored]
public sealed class TaskConfig : Asset, IChecked
{
    public required GeneralTaskBlock General { get; set; }
    public required HighlightTaskBlock Highlight { get; set; }
    public required AdditionalInfTaskBlock AdditionalInf { get; set; }
    public required NotifyTaskBlock Notify { get; set; }

    void IChecked.Check(ContentCheck check) => check.IsAbove0(Notify.NotifyEverySeconds, "the hint never ends");
}

/// <param name="Arrow">Floats over the target.</param>
public record struct GeneralTaskBlock(ArrowPointer Arrow);

/// <param name="HighlightLoopCount">There and back are two; -1 never ends.</param>
public record struct HighlightTaskBlock(float HighlightValue, float HighlightDuration, Ease HighlightCurve, int HighlightLoopCount);

/// <summary>Colours of the tool that a task needs.</summary>
public record struct AdditionalInfTaskBlock(Color Satisfied, Color NotSatisfied);

/// <summary>A hand that taps the task card from time to time.</summary>
/// <param name="StartFromTask">Counted from 1.</param>
public record struct NotifyTaskBlock(int StartFromTask, float NotifyEverySeconds, float NotifyDuration);

/// <summary>The arrows that run along the way to the target.</summary>
[Authored]
public sealed class WayPointerConfig : Asset, IChecked
{
    /// <summary>Metres from arrow to arrow.</summary>
    public required float PointsDistanceOffset { get; set; }

    public required float PointsYOffset { get; set; }

    /// <summary>Seconds from arrow to arrow.</summary>
    public required float PerPointDelay { get; set; }

    public required float ShowScaleCoef { get; set; }
    public required float ShowInDuration { get; set; }
    public required Ease ShowInCurve { get; set; }
    public required float ShowOutDuration { get; set; }
    public required Ease ShowOutCurve { get; set; }
    public required float ShowPauseDelay { get; set; }

    void IChecked.Check(ContentCheck check) => check.IsAbove0(PointsDistanceOffset, "there is no end of arrows");
}
