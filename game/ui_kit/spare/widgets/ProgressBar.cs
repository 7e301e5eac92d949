using System.Globalization;

namespace Brimvale.UI;

/// <summary>A bar with its progress in figures.</summary>
[NamedInFull]
public sealed class ProgressBar : Component
{
    [Authored] private readonly Image bar = null!;
    [Authored, FillsItself] private readonly Label text = null!;

    /// <summary>{0} is the percentage; for a count, it is the current number and {1} the whole.</summary>
    [Authored] private readonly string format = "{0} %";
    [Authored] private readonly float fillDuration = 0.25f;

    public void ResetProgress() => SetProgress(0);

    /// <param name="progress">From 0 to 1.</param>
    public void SetProgress(float progress) => Show(progress, progress * 100, 100);

    public void SetProgress(int current, int count) => Show(count > 0 ? (float)current / count : 0, current, count);

    private void Show(float fill, float current, int count)
    {
        World.Tweens.Kill(bar);
        bar.TweenFill(fill, fillDuration);
        text.Text = string.Format(CultureInfo.InvariantCulture, format, current, count);
    }
}
