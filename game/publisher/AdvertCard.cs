using System.Globalization;

namespace Game;

/// <summary>Covers the screen for some seconds, in which the game stands still.</summary>
public sealed class AdvertCard : Component
{
    [Authored] private readonly int _seconds = 3;
    [Authored] private readonly Label _countdown = null!;
    [Authored] private readonly Image _bar = null!;

    public void Show(Action? onClose) => Run(Play(onClose));

    private IEnumerator<Wait> Play(Action? onClose)
    {
        // A screen below may have stopped the game already, and wants to find it so.
        var gameSpeed = World.Time.Scale;
        World.Time.Scale = 0;
        _bar.TweenFill(1, _seconds, from: 0).Ease(Ease.Linear).Real();

        for (var left = _seconds; left > 0; left--)
        {
            _countdown.Text = left.ToString(CultureInfo.InvariantCulture);
            yield return Wait.RealSeconds(1);
        }

        World.Time.Scale = gameSpeed;
        Object.Destroy();
        onClose?.Invoke();
    }
}
