/*
 * Pays 100 coins through the score on Show and 2 * 100 more after the rewarded advert, 300 in all.
 */
namespace Brimvale.UI;

/// <summary>Pays coins, and twice as many again for an advert.</summary>
public sealed class GetX3RewardLoseUI : BaseRewardLoseUI
{
    private const int Coins = 100;

    [Authored, FillsItself] private readonly UILevelScore score = null!;
    [Authored] private readonly float scoreAnimationDelay = 1;

    public override void Show()
    {
        base.Show();
        Pay(Coins);
    }

    public override void OnRewardedAdShown()
    {
        base.OnRewardedAdShown();
        Pay(2 * Coins);
    }

    private void Pay(int coins)
    {
        // AnimateScore pays the score as it stands, so the amount has to be set first.
        score.SetScore(coins);
        score.AnimateScore(scoreAnimationDelay);
    }
}
