/*
 * Shows an icon with a level written through a localized format. Set does not animate by itself,
 * so callers ask for the bounce of the level separately.
 */
namespace Game.UI;

/// <summary>What the character works or fights with, and its level.</summary>
public sealed class ToolVisualizer : Switchable
{
    [Authored] private readonly Image _toolIcon = null!;
    [Authored] private readonly Label _lvlCounter = null!;
    [Authored] private readonly LocalizationTextFormatObjects _localizationText = null!;
    /// <summary>
    /// The scale to reach, not an amount added to 1.
    /// </summary>
    [Authored] private readonly float _scalingValue = 1.4f;
    [Authored] private readonly float _scalingDuration = 0.2f;
    [Authored] private readonly Ease _scalingCurve = Ease.OutQuad;

    private Tween _lvlTween;

    public void Set(Sprite icon, int level)
    {
        _toolIcon.Sprite = icon;
        _localizationText.SetupText(_lvlCounter, level);
    }

    public void PlayLvlAnimation()
    {
        // The bounce before is finished first, so that upgrades in quick succession do not start
        // from a half-grown label.
        _lvlTween.Complete();
        _lvlTween = _lvlCounter.Transform.TweenScale(_scalingValue, _scalingDuration).Ease(_scalingCurve).Loops(2, LoopKind.Yoyo);
    }
}
