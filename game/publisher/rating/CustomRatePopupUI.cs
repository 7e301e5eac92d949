/*
 * Runs the popup from a delayed fade-in to its own destruction. Initialize has to come first: it
 * takes the provider, connects the buttons and starts the wait that ends in Show. Both buttons end
 * in Hide, but submitting first passes a rating above 3 to the provider. Game time is held from
 * Show until Hide, so the wait and the tweens run on real time.
 */
namespace Game;

/// <summary>Five stars, all lit at first. The popup takes every touch, so it stops the game while it is shown.</summary>
public sealed class CustomRatePopupUI : Component
{
    private const float DelaySeconds = 0.5f;
    private const float FadeSeconds = 0.25f;
    private const int BestPoorRating = 3;

    [Authored, FillsItself] private readonly CanvasGroup _canvasGroup = null!;
    [Authored] private readonly Transform _mainContent = null!;
    [Authored] private readonly Button _submitButton = null!;
    [Authored] private readonly Button _cancelButton = null!;
    [Authored, FillsItself] private readonly List<Star> _stars = [];

    private IRatePopupProvider _ratingPopupProvider = null!;
    private int _rating;

    public void Initialize(IRatePopupProvider provider)
    {
        _ratingPopupProvider = provider;
        _canvasGroup.Alpha = 0;
        // Until the fade-in is done, the popup takes no touches.
        _canvasGroup.Interactable = _canvasGroup.BlocksTouches = false;
        _submitButton.Clicked += OnSumbitButtonClicked;
        _cancelButton.Clicked += Hide;

        foreach (var (id, star) in _stars.Index())
            star.Button.Clicked += () => StarClick(id);

        Run(ShowSoon());
    }

    public void Show()
    {
        World.Time.Hold(this);
        // With five stars this is id 5: each index is below it, so all are lit, and _rating
        // becomes 6. Submitting without choosing a star therefore counts as a good rating.
        StarClick(_stars.Count);
        Fade(from: 0, to: 1, Ease.OutBack).OnDone(() => _canvasGroup.Interactable = _canvasGroup.BlocksTouches = true);
    }

    public void Hide()
    {
        World.Time.Release(this);
        // Switched off before the fade-out, so that a second press can't submit or hide again
        // while the popup disappears.
        _canvasGroup.Interactable = _canvasGroup.BlocksTouches = false;
        Fade(from: 1, to: 0, Ease.InBack).OnDone(() => Object.Destroy());
    }

    /// <param name="id">Of the last star to light, from 0.</param>
    public void StarClick(int id)
    {
        // Ids count from 0: the third star gives 3, which only closes the popup, and the fourth
        // gives 4, which reaches the provider.
        _rating = id + 1;

        foreach (var (index, star) in _stars.Index())
            star.Show(isLit: index <= id, turn: index);
    }

    public void OnSumbitButtonClicked()
    {
        if (_rating > BestPoorRating)
            _ratingPopupProvider.ShowRatePopup();

        Hide();
    }

    private IEnumerator<Wait> ShowSoon()
    {
        yield return Wait.RealSeconds(DelaySeconds);
        Show();
    }

    private Tween Fade(float from, float to, Ease curve)
    {
        _mainContent.TweenScale(to, FadeSeconds, from).Ease(curve).Real();
        // The caller hangs its OnDone on the alpha tween alone; the scale tween lasts equally
        // long.
        return _canvasGroup.TweenAlpha(to, FadeSeconds, from).Ease(curve).Real();
    }
}
