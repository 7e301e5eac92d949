using Game.UI;

namespace Game;

/// <summary>The window in which the <see cref="LocalStore"/> asks to confirm a purchase. The game stands still meanwhile.</summary>
public sealed class StoreQuestion : Component
{
    [Authored] private readonly Image _picture = null!;
    [Authored] private readonly Label _title = null!;
    [Authored] private readonly BaseButton _confirm = null!;
    [Authored] private readonly List<BaseButton> _cancelButtons = [];

    /// <param name="answer">Is told once whether the player has confirmed.</param>
    public void Ask(StoreListing listing, Action<bool> answer)
    {
        _picture.Sprite = listing.Picture;
        listing.Title.SetupText(_title);
        _confirm.Subscribe(() => Close(answer, isConfirmed: true));

        foreach (var button in _cancelButtons)
            button.Subscribe(() => Close(answer, isConfirmed: false));

        World.Time.Hold(this);
    }

    private void Close(Action<bool> answer, bool isConfirmed)
    {
        World.Time.Release(this);
        Object.SetActive(false);
        Object.Destroy();
        answer(isConfirmed);
    }
}
