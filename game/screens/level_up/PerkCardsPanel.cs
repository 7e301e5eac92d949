/*
 * Initialize opens the panel, deals the perks to the cards and starts the animation. PerkChoosen
 * ends the offer, waits, fades out, deactivates the panel and then calls back. Both are run by
 * events of the character's level system, and _isPerkChoosen tells the end of the card slide
 * whether a choice has been made.
 */
using Game.Components;

namespace Game.UI;

/// <summary>Offers the perks of a new level as cards. The game stands still until the panel has closed, so its times are real ones.</summary>
public sealed class PerkCardsPanel : Switchable
{
    /// <summary>Seconds that the cards stay after the choice.</summary>
    [Authored] private readonly float _lifeTimeAfterChoose = 0.8f;
    [Authored] private readonly AudioSource _levelUpAudio = null!;
    [Authored, FillsItself] private readonly List<PerkCard> _perks = [];
    [Authored, FillsItself] private readonly LevelUpAnimator _levelUpAnimator = null!;
    [Authored, FillsItself] private readonly ProposeBounceGroup _proposeBounceGroup = null!;

    private bool _isPerkChoosen;

    public void Initialize(VirtualCharacterLevel level)
    {
        // Comes first, because OnEnable subscribes to the animator that is started below.
        Activate();
        _isPerkChoosen = false;

        // Turns off the cards that have no perk: with two cards and one perk, the second goes off.
        // Zip below stops at the shorter list.
        foreach (var (index, card) in _perks.Index())
            card.Object.SetActive(index < level.Perks.Count);

        foreach (var (card, perk) in _perks.Zip(level.Perks))
        {
            card.Initialize(level, perk);
            card.SelectableMode();
        }

        _levelUpAnimator.Play(level.Level);
        _levelUpAudio.Play();
    }

    public void PerkChoosen(Perk perk, Action onLevelUpCompleted)
    {
        // The player may choose before the cards have finished sliding in; the flag then keeps the
        // bounce from starting afterwards.
        _isPerkChoosen = true;
        _proposeBounceGroup.StopAnimation();

        foreach (var card in _perks)
        {
            if (card.IsEqual(perk))
                card.SetApplyMode();
            else
                card.SetRejectMode();
        }

        Run(DelayedDeactivation(onLevelUpCompleted));
    }

    protected override void OnEnable() => _levelUpAnimator.OnCardsAnimationCompleted += OnCardsAnimationCompleted;

    protected override void OnDisable() => _levelUpAnimator.OnCardsAnimationCompleted -= OnCardsAnimationCompleted;

    private void OnCardsAnimationCompleted()
    {
        if (!_isPerkChoosen)
            _proposeBounceGroup.StartAnimation();
    }

    private IEnumerator<Wait> DelayedDeactivation(Action onLevelUpCompleted)
    {
        // With the defaults the callback comes after 0.8 + 0.25 = 1.05 real seconds.
        yield return Wait.RealSeconds(_lifeTimeAfterChoose);
        _levelUpAnimator.Hide();
        yield return Wait.RealSeconds(_levelUpAnimator.HideDuration);
        // Closed before the callback, so a callback that opens the panel again is not undone.
        Deactivate();
        onLevelUpCompleted();
    }
}
