/*
 * Starts the revive countdown with the screen and stops it after the advert or when the player
 * declines.
 */
namespace Brimvale.UI;

/// <summary>Offers a second chance under a countdown.</summary>
public sealed class ReviveLoseUI : BaseRewardLoseUI
{
    [Authored, FillsItself] private readonly ReviveTimerUI reviveTimerUI = null!;

    public override void Show()
    {
        base.Show();
        // StartTimer stops a running countdown first, so showing again begins from the full time.
        reviveTimerUI.StartTimer();
    }

    public override void OnRewardedAdShown()
    {
        base.OnRewardedAdShown();
        reviveTimerUI.StopTimer();
    }

    protected override void OnNoThanksButtonClicked()
    {
        base.OnNoThanksButtonClicked();
        reviveTimerUI.StopTimer();
    }
}
