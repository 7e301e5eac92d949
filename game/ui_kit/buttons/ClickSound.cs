namespace Game.UI;

/// <summary>Gives a switch or slider the click of a button.</summary>
public sealed class ClickSound : Component, IPointerDown
{
    [Inject] private readonly SoundHandler _soundHandler = null!;

    public void OnPointerDown(PointerEvent pointer) => _soundHandler.PlayButton();
}
