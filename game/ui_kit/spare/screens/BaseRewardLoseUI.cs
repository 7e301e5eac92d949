/*
 * Switches a lose screen between two states through ShowOffer: the reward button while the offer
 * is open, the restart button once it is closed. The button for declining appears only after a
 * delay, and by default does what restart does.
 */
namespace Brimvale.UI;

/// <summary>A lose screen that offers a reward for an advert, and after a while a way to decline it. The owner plays the advert.</summary>
public abstract class BaseRewardLoseUI : LoseUI
{
    [Authored] private readonly Button rewardButton = null!;
    [Authored] private readonly Button noThanksButton = null!;
    [Authored] private readonly float noThanksButtonShowDelay = 4;

    private CoroutineItem? _noThanksDelay;

    public override void Init()
    {
        base.Init();
        rewardButton.Clicked += OnRewardButtonClicked;
        noThanksButton.Clicked += OnNoThanksButtonClicked;
    }

    public override void Show()
    {
        base.Show();
        // Hide turns this off, so each Show has to turn it on again.
        rewardButton.Interactable = true;
        ShowOffer(true);
        // Started after ShowOffer, which stops whatever delay is held.
        _noThanksDelay = CoroutineTemplate.WaitAndDoCoroutine(this, noThanksButtonShowDelay, () => noThanksButton.Object.SetActive(true));
    }

    public override void Hide()
    {
        base.Hide();
        rewardButton.Interactable = false;
    }

    public virtual void OnRewardedAdShown() => ShowOffer(false);

    protected virtual void OnNoThanksButtonClicked() => OnRestartButtonClicked();

    protected virtual void OnRewardButtonClicked() => Taptic.Selection();

    private void ShowOffer(bool isOpen)
    {
        // A delay left running would bring the decline button back after the offer is closed.
        _noThanksDelay?.Stop();
        noThanksButton.Object.SetActive(false);
        rewardButton.Object.SetActive(isOpen);
        restartButton.Object.SetActive(!isOpen);
    }
}
