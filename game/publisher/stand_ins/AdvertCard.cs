using Game.UI;

namespace Game;

/// <summary>One of the game's own adverts: a picture on a coloured ground, and a hint that is worth reading.</summary>
[Authored]
public sealed record Advert
{
    public required Sprite Picture { get; init; }

    public required Color Ground { get; init; }

    public required LocalizationTextSetter Title { get; init; }

    public required LocalizationTextSetter Hint { get; init; }
}

/// <summary>Shows an advert over the whole screen, while the game stands still.</summary>
public sealed class AdvertCard : Component
{
    /// <summary>Real seconds that a rewarded advert lasts.</summary>
    [Authored] private readonly int _seconds = 3;
    [Authored] private readonly Image _ground = null!;
    [Authored] private readonly Image _picture = null!;
    [Authored] private readonly Label _title = null!;
    [Authored] private readonly Label _hint = null!;
    [Authored] private readonly SceneObject _waiting = null!;
    [Authored] private readonly Label _countdown = null!;
    [Authored] private readonly Image _bar = null!;
    [Authored] private readonly BaseButton _link = null!;
    [Authored] private readonly List<BaseButton> _closeButtons = [];

    private Action? _onClose;

    /// <param name="mustBeWatched">It closes by itself after its seconds. Otherwise the player closes it, as soon as he likes.</param>
    public void Show(Advert advert, bool mustBeWatched, Action onClick, Action onClose)
    {
        _onClose = onClose;
        (_ground.Color, _picture.Sprite) = (advert.Ground, advert.Picture);
        advert.Title.SetupText(_title);
        advert.Hint.SetupText(_hint);
        _link.Subscribe(onClick);
        _waiting.SetActive(mustBeWatched);

        foreach (var button in _closeButtons)
        {
            button.Object.SetActive(!mustBeWatched);
            button.Subscribe(Close);
        }

        World.Time.Hold(this);

        if (mustBeWatched)
            Run(CountDown());
    }

    private IEnumerator<Wait> CountDown()
    {
        _bar.TweenFill(1, _seconds, from: 0).Ease(Ease.Linear).Real();

        for (var left = _seconds; left > 0; left--)
        {
            _countdown.Text = left.ToText();
            yield return Wait.RealSeconds(1);
        }

        Close();
    }

    private void Close()
    {
        World.Time.Release(this);
        Object.SetActive(false);
        Object.Destroy();
        _onClose?.Invoke();
        _onClose = null;
    }
}
