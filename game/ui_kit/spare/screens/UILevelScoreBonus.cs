/*
 * Appends two counts to the inherited score animation, first the bonus and then score times bonus,
 * with a pause before each. SetBonus and AddBonus change only the number; the labels follow when
 * the routine runs.
 */
namespace Brimvale.UI;

/// <summary>Counts up the score, which is paid, and then shows a factor and the product of the two.</summary>
public sealed class UILevelScoreBonus : UILevelScore
{
    [Authored] private readonly Label totalText = null!;
    [Authored] private readonly Label bonusText = null!;
    [Authored] private readonly string bonusTextFormat = "F1";
    [Authored] private readonly float bonusAnimationTime = 0.5f;
    [Authored] private readonly float totalAnimationTime = 1;
    [Authored] private readonly float delayBetweenAnimations = 0.3f;

    private float bonus;

    public float Total => score * bonus;

    public float TextBonus { get; set => field = Write(bonusText, value, bonusTextFormat); }

    public float TextTotal { get; set => field = Write(totalText, value, scoreTextFormat); }

    public void SetBonus(float value) => bonus = value;

    public void AddBonus(float value) => bonus += value;

    public override void ResetScore() => score = bonus = 0;

    /// <summary>
    /// The base routine calls this, so all three labels stand at 0 before the first count.
    /// </summary>
    public override void ResetScoreText() => TextScore = TextBonus = TextTotal = 0;

    protected override IEnumerator<Wait> Animate(float delay)
    {
        // Passes on each wait of the base routine, so the bonus starts only after the score's
        // count.
        for (var steps = base.Animate(delay); steps.MoveNext();)
            yield return steps.Current;

        yield return Wait.Seconds(delayBetweenAnimations);
        yield return CountUp(bonus, bonusAnimationTime, value => TextBonus = value);
        yield return Wait.Seconds(delayBetweenAnimations);
        // Total is read now, not when the routine began; a score of 50 and a bonus of 1.5 count up
        // to 75.
        yield return CountUp(Total, totalAnimationTime, value => TextTotal = value);
    }
}
