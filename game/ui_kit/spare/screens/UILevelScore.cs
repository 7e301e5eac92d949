/*
 * Keeps the score apart from the figure on screen: SetScore and AddScore change only the number,
 * TextScore writes the label. AnimateScore runs a routine that resets the label, waits, counts up
 * to the score and starts the flight of the coins. The wallet grows only in the callback handed to
 * that flight.
 */
using System.Globalization;
using Game.UI;

namespace Brimvale.UI;

/// <summary>Counts a score up, then flies it to the wallet as coins.</summary>
public class UILevelScore : Component
{
    [Authored] private readonly Label scoreText = null!;

    /// <summary>Where the coins start.</summary>
    [Authored] private readonly Transform scoreImage = null!;
    [Authored] protected readonly string scoreTextFormat = "F1";
    [Authored] private readonly float scoreAnimationTime = 1;
    [Authored] private readonly CoinsAnimator _coinsAnimator = null!;
    [Inject] private readonly GameResourcesController _resourcesController = null!;

    protected float score;

    public float TextScore { get; set => field = Write(scoreText, value, scoreTextFormat); }

    public virtual void SetScore(float value) => score = value;

    public void AddScore(float value) => SetScore(score + value);

    public virtual void ResetScore() => score = 0;

    public virtual void ResetScoreText() => TextScore = 0;

    /// <summary>Pays the score as it is now, so that two animations at once each pay their own.</summary>
    public void AnimateScore(float delay) => Run(Animate(delay));

    protected static float Write(Label label, float value, string format)
    {
        label.Text = value.ToString(format, CultureInfo.InvariantCulture);
        return value;
    }

    protected virtual IEnumerator<Wait> Animate(float delay)
    {
        // Held for the whole routine, so a score changed during the wait or the count alters
        // neither the final figure nor the payment.
        var earned = score;
        ResetScoreText();
        yield return Wait.Seconds(delay);
        yield return CountUp(earned, scoreAnimationTime, value => TextScore = value);
        // The cast drops the fraction: a score of 12.7 pays 12 coins.
        _coinsAnimator.Animate(scoreImage.Position, () => _resourcesController.Coins += (int)earned);
    }

    protected Wait CountUp(float to, float seconds, Action<float> show) => Wait.For(World.Tweens.Float(0, to, seconds, show).On(this));
}
