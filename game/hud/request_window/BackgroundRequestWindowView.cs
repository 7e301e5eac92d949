/*
 * Takes the background's sprite from the shared settings and its tint from this view's own colours
 * whenever the window changes state. The base class subscribes the three methods, and each writes
 * both values, so nothing of the previous state remains.
 */
namespace Game.UI;

/// <summary>Gives the background the sprite and the colour of the state.</summary>
public sealed class BackgroundRequestWindowView : StateRequestWindowView
{
    [Authored] private readonly Image _background = null!;
    [Authored] private readonly Color _availableColor = Color.White;
    [Authored] private readonly Color _unavailableColor = Color.White;
    [Authored] private readonly Color _completedColor = Color.White;

    protected override void OnAvailable() => (_background.Sprite, _background.Color) = (Settings.AvailableWindow, _availableColor);

    protected override void OnUnavailable() => (_background.Sprite, _background.Color) = (Settings.UnavailableWindow, _unavailableColor);

    protected override void OnCompleted() => (_background.Sprite, _background.Color) = (Settings.CompletedWindow, _completedColor);
}
