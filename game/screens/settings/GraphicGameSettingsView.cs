/*
 * Keeps the auto toggle, the row of indicators and the quality name in step with the performance
 * controller, which holds the actual level. On enable it copies the current state into the
 * controls and only then listens to them. A step turns auto mode off, asks the controller for the
 * neighbouring level and redraws from what the controller then reports.
 */
using Brimvale.Perfomance;

namespace Game.UI;

/// <summary>Steps the graphics quality up and down, which ends automatic mode.</summary>
public sealed class GraphicGameSettingsView : GameSettingsView
{
    [Authored, FillsItself] private readonly Toggle _autoGraphicToggle = null!;
    [Authored] private readonly Label _qualityName = null!;

    /// <summary>One indicator for each quality level, from 0 on.</summary>
    [Authored] private readonly List<QualityModePreset> _qualityIndicators = [];
    [Authored, FillsItself] private readonly UpGraphicButton _upGraphicButton = null!;
    [Authored, FillsItself] private readonly DownGraphicButton _downGraphicButton = null!;

    private AdaptivePerformanceController _performance = null!;

    [Inject]
    public void Construct(AdaptivePerformanceController performance) => _performance = performance;

    public override void OnInitedEnable()
    {
        _autoGraphicToggle.SetQuietly(_performance.IsAutoQuality);
        RefreshIndicators();
        _autoGraphicToggle.Changed += _performance.SetAutoQuality;
        _upGraphicButton.Subscribe(StepUp);
        _downGraphicButton.Subscribe(StepDown);
    }

    public override void OnInitedDisable()
    {
        _autoGraphicToggle.Changed -= _performance.SetAutoQuality;
        _upGraphicButton.Unsubscribe(StepUp);
        _downGraphicButton.Unsubscribe(StepDown);
    }

    private void StepUp() => Step(1);

    private void StepDown() => Step(-1);

    private void Step(int levels)
    {
        // The toggle is subscribed to SetAutoQuality, so switching it off here ends auto mode
        // before the level is set by hand.
        _autoGraphicToggle.IsOn = false;
        _performance.SetQualityLevelSettings(_performance.CurrentQualityLevel + levels);
        RefreshIndicators();
    }

    private void RefreshIndicators()
    {
        var level = _performance.CurrentQualityLevel;

        // A negative level leaves the indicators and the name as they were.
        if (level < 0)
            return;

        // Lights the indicators up to and including the level: with four of them and level 2, 0 to
        // 2 are on and 3 is off.
        for (var i = 0; i < _qualityIndicators.Count; i++)
            _qualityIndicators[i].QualityIndicator.Object.SetActive(i <= level);

        // A level past the last indicator lights them all, but has no preset to take a name and
        // colour from.
        if (level >= _qualityIndicators.Count)
            return;

        _qualityIndicators[level].LocalizationText.SetupText(_qualityName);
        _qualityName.Color = _qualityIndicators[level].QualityColor;
    }
}

public readonly record struct QualityModePreset(LocalizationTextSetter LocalizationText, Color QualityColor, Image QualityIndicator);

public sealed class UpGraphicButton : BaseButton;

public sealed class DownGraphicButton : BaseButton;
