/*
 * Adds a label to the bar: Init and both forms of UpdateValues let the base set or move the fill,
 * then write the figures.
 */
using System.Globalization;

namespace Game.UI;

/// <summary>Also says how much it is, as in "3/10". Countdowns leave the figures alone.</summary>
public sealed class NumberedProgressBar : BaseProgressBar
{
    [Authored] private readonly Label _textProgress = null!;

    public override void Init(int current, int target)
    {
        base.Init(current, target);
        Write(current, target);
    }

    public override void UpdateValues(int current, int target)
    {
        base.UpdateValues(current, target);
        Write(current, target);
    }

    public override void UpdateValues(int current, int target, ProgressBarUpdateConfig config)
    {
        base.UpdateValues(current, target, config);
        Write(current, target);
    }

    /// <summary>
    /// Shows the plain counts at once, even while the fill is still on its way, and does not cap
    /// them: 12 of 10 reads "12/10".
    /// </summary>
    private void Write(int current, int target) =>
        _textProgress.Text = string.Create(CultureInfo.InvariantCulture, $"{current}/{target}");
}
