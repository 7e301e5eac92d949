namespace Game.UI;

/// <summary>The skip panel's gem button: the time that it spares, and the price.</summary>
public sealed class SkipGemButton : BaseButton
{
    [Authored] private readonly Label _skipTimeText = null!;
    [Authored] private readonly Label _skipGemsText = null!;

    /// <summary>Shows the largest unit only.</summary>
    public void SetSkipTime(TimeSpan time) => _skipTimeText.Text = time switch
    {
        { Days: > 0 } => $"{time.Days}D",
        { Hours: > 0 } => $"{time.Hours}H",
        { Minutes: > 0 } => $"{time.Minutes}M",
        _ => $"{time.Seconds}S",
    };

    public void SetGems(int count) => _skipGemsText.Text = count.ToText();
}
